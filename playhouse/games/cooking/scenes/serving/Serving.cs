using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A room's queue of dishes that are brought to guests. Only this one reaches the guests; a blender or pot has its own.</summary>
internal static class Serving
{
    /// <summary>Number of dishes in a round.</summary>
    public const int DishesPerRound = 3;

    /// <returns>Asks for the first dish by its event, and is told of each new one.</returns>
    public static CookingVisualizationProvider AddServing(this SceneObject room, Cafe cafe)
    {
        var observer = new CollidedIdentifierActionsObserver();
        var handler = new TaskHandler
        {
            _taskDataCollection = new TaskDataCollection([.. Enumerable.Range(0, DishesPerRound).Select(static _ => new ContactTask())]),
            _actionsObserver = observer,
        };
        var dishes = new CookingVisualizationProvider { _taskHandler = handler };
        observer._provider = dishes;
        dishes.objectActionComplete.Add(observer.CheckAction);
        room.Add("Serving", observer, dishes, handler);
        cafe.Tasks.SetLocalGameplay(handler);
        return dishes;
    }

    /// <summary>Adds a stand that has its first dish as the first round begins. Later rounds find one there.</summary>
    public static DishStand<TDish> AddDishStand<TDish>(this SceneObject room, CookingVisualizationProvider serving)
        where TDish : Component
    {
        var stand = room.Add(new DishStand<TDish>());
        var first = room.Add(new CallActionOnce());
        first._actionInvoked.Add(stand.Renew);
        serving.initialProvider.Add(first.DoAction);
        return stand;
    }
}
