using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>What lies at anchor: it rocks on the waves, and boats sail past it.</summary>
internal static class Anchored
{
    private const float Height = 0.9f;

    /// <param name="width">The width of what floats. The narrower, the more it rocks.</param>
    public static SceneObject Make(string name, float width, params SceneItem[] items)
    {
        var anchored = new SceneObject(name,
            new Body { Mass = 0.4f, Drag = 1, AngularDrag = 3, Frozen = BodyAxes.X },
            // The sea carries several times its weight, so only that share of it is under water.
            new BoxCollider { Size = (width, Height), Offset = (0, Height / 2 - Height / BoatWaters.Lift) },
            new CenterOfMass { _offset = (0, -0.5f) },
            new ObjectView { disableChildren = true, disableRigidbody2D = true, width = -3 })
        { Layer = Layers.Floats };
        anchored.Transform.LocalPosition = (0, SeaScene.WaterLine);
        foreach (var item in items)
            anchored.Add(item);
        return anchored;
    }

    /// <summary>The drawing of something that floats. It moves by a machine, and keeps out of the corner of the buttons.</summary>
    public static SceneObject Picture(string drawing, float size, AnimatorMachine moves, int order = SeaSortingOrders.Floats)
    {
        var picture = Content.Figure(drawing, size);
        picture.Add(new SortingGroup { Order = order });
        picture.Add(new Animator(moves));
        picture.Add(new CornerTouchFilter());
        return picture;
    }

    /// <summary>Lets it bob and tilt, as if pushed into the water.</summary>
    public static void Bob(Body anchored)
    {
        anchored.Velocity += (0, 2);
        anchored.AngularVelocity += Chance.Half() ? 90 : -90;
    }
}
