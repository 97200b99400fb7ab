namespace Playhouse.Games.Cars;

/// <summary>A windmill that never stops. It stands behind the road at its origin.</summary>
internal static class Windmill
{
    private static readonly Clip _turns = new("turns", 7, Clip.Turn("sails", Key.Linear(0, 0), Key.Linear(7, -360))) { Loops = true };
    private static readonly AnimatorMachine _machine = new() { States = [new("Turns", _turns)] };

    public static SceneObject Make() => RoadFigure.Behind("Windmill", RoadFigure.Make("windmill", RoadSortingOrders.Scenery, _machine));
}
