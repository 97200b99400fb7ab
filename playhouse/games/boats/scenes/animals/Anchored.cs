namespace Playhouse.Games.Boats;

/// <summary>What lies at anchor: it rocks on the waves, and boats sail past it.</summary>
internal static class Anchored
{
    private const float Height = 0.9f;

    /// <summary>Of its height. The sea carries three times its weight.</summary>
    private const float Draught = BoatWaters.Lift;

    /// <param name="width">Of what floats. The narrower, the more it rocks.</param>
    public static SceneObject Make(string name, float width, params SceneItem[] items)
    {
        var anchored = new SceneObject(name,
            new Body { Mass = 0.4f, Drag = 1, AngularDrag = 3, Frozen = BodyAxes.X },
            new BoxCollider { Size = (width, Height), Offset = (0, Height / 2 - Height / Draught) },
            new CenterOfMass { _offset = (0, -0.5f) },
            new ObjectView { disableChildren = true, disableRigidbody2D = true, width = -3 })
        { Layer = Layers.Floats };
        anchored.Transform.LocalPosition = (0, SeaScene.WaterLine);
        foreach (var item in items)
            anchored.Add(item);
        return anchored;
    }

    /// <summary>A finger has pushed it into the water.</summary>
    public static void Bob(Body anchored)
    {
        anchored.Velocity += (0, 2);
        anchored.AngularVelocity += Chance.Half() ? 90 : -90;
    }
}
