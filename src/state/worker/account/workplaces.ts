import { json, request } from "../../api/request";
import { Schemas } from "../../schemas/worker";

/** Where the worker has worked for us, and would like to work again. */
export const WorkplaceActions = {
  findMyWorkplaces: request("FIND_WORKPLACES", () => ({
    endpoint: "me/workplaces",
    schema: Schemas.WORKPLACE,
  })),

  findFavoriteList: request("FIND_FAVORITE_LIST", () => ({
    endpoint: "me/relationships/favorites/list",
    schema: Schemas.FAVORITE_ARRAY,
  })),

  postRestaurantFavorites: request(
    "POST_RESTAURANT_FAVORITES",
    (locationId: number, organizationId: number, active: boolean) => ({
      endpoint: "me/relationships/favorites",
      method: "POST",
      headers: json,
      body: { locationId, organizationId, active },
      schema: Schemas.FAVORITE,
    }),
  ),
};
