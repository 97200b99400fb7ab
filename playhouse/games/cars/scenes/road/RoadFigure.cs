namespace Playhouse.Games.Cars;

/// <summary>Drawings along the road whose parts move.</summary>
internal static class RoadFigure
{
    /// <param name="size">1 is as large as it was drawn. What is to be seen from afar is larger.</param>
    public static SceneObject Make(string drawing, int order, AnimatorMachine machine, float size = 1)
    {
        var figure = Make(drawing, order, size);
        figure.Add(new Animator(machine));
        return figure;
    }

    /// <summary>Makes a figure without an animator, for one that its place moves.</summary>
    /// <inheritdoc cref="Make(string, int, AnimatorMachine, float)"/>
    public static SceneObject Make(string drawing, int order, float size = 1)
    {
        var figure = Content.Figure(drawing, RoadScenery.Scale * size);
        figure.Add(new SortingGroup { Order = order });
        return figure;
    }

    /// <summary>A place on the road, with a figure that stands behind it.</summary>
    /// <param name="parts">More for the place. What hears the car belongs there, as the figure's own colliders are for fingers.</param>
    public static SceneObject Behind(string place, SceneObject figure, params ReadOnlySpan<SceneItem> parts)
    {
        var made = new SceneObject(place, parts);
        made.Add(figure, at: (0, RoadGround.Foot));
        return made;
    }
}
