/*
 * Sets a row of lanterns on the water as separate floating bodies, each with a drawing that rings
 * a bell and bobs when touched.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Lanterns on the water, past which boats come to the quay at night.</summary>
internal static class FloatingLanterns
{
    /// <summary>
    /// Neighbors are 3.8 apart, except for the gap of 21.2 between -23.4 and -2.2.
    /// </summary>
    private static readonly float[] _places = [-38.6f, -34.8f, -31, -27.2f, -23.4f, -2.2f, 1.6f];

    public static SceneObject Make() => new("Lanterns", [.. _places.Select(MakeLantern)]);

    private static SceneObject MakeLantern(float x)
    {
        var lantern = new SceneObject("Lantern", new SortingGroup { Order = SeaSortingOrders.Quay }) { Layer = Layers.Floats };
        lantern.Transform.LocalPosition = (x, SeaScene.WaterLine);
        var body = lantern.Add(new Body { Mass = 0.3f, AngularDrag = 2 });
        lantern.Add(new BoxCollider { Size = (1, 0.5f) });
        // Lies below the body's origin, so the weight pulls a tilted lantern upright again.
        lantern.Add(new CenterOfMass { _offset = (0, -0.25f) });
        // The reaction captures this lantern's own body, so a touch moves it and not its
        // neighbors.
        lantern.Add(Content.Figure("boats/float-lantern")).Add(new TouchReaction
        {
            _sound = Content.Sound("boats/buoy-bell"),
            _volume = 0.6f,
            _reaction = () => Anchored.Bob(body),
        });
        return lantern;
    }
}
