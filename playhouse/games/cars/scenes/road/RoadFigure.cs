namespace Playhouse.Games.Cars;

/// <summary>Drawings along the road whose parts move.</summary>
internal static class RoadFigure
{
    /// <param name="size">1 is as large as it was drawn. What is to be seen from afar is larger.</param>
    public static SceneObject Make(string drawing, int order, AnimatorMachine machine, float size = 1)
    {
        var figure = Content.Figure(drawing, RoadScenery.Scale * size);
        figure.Add(new SortingGroup { Order = order });
        figure.Add(new Animator(machine));
        return figure;
    }

    /// <summary>A place on the road, with a figure that stands behind it.</summary>
    public static SceneObject Behind(string place, SceneObject figure)
    {
        var made = new SceneObject(place);
        made.Add(figure, at: (0, RoadGround.Foot));
        return made;
    }
}
