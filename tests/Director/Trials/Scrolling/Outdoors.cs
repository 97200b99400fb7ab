using Playhouse.Core;
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Scrolling;

/// <summary>What the scrolls under the open sky share.</summary>
internal static class Outdoors
{
    /// <summary>Fills the picture around its origin. A finger that meets nothing else holds the air, and so the scroll above it.</summary>
    public static SceneObject Backdrop(float horizon)
    {
        var air = new SceneObject("Air", new BoxCollider { Size = (19.2f, 10.8f), IsTrigger = true });
        air.Add("Sky",
            SkyGradient.Make(5.4f, -5.4f,
                new Gradient((0, Color.Parse("#7cc8f0")), (0.5f, Color.Parse("#b9e4f8")), (1, Color.Parse("#e6f6fd")))));
        air.Add(Scenery.Drifting(Yard.Cloud("a", 0.6f, at: (-4.6f, 4.2f)), Yard.Cloud("b", 0.5f, at: (3.6f, 4.5f)),
            Yard.Cloud("c", 0.62f, at: (7.6f, 3.4f))));
        air.Add("Far hills", at: (0, horizon), new SpriteRenderer { Sprite = Content.Art("hills-far") });
        return air;
    }

    /// <summary>Takes the drags of all that lies below its object, with a swish.</summary>
    public static ScrollInput Swishing()
    {
        var (input, swish) = (new ScrollInput(), Content.Sound("swish"));
        input.EndScrollHandler += _ => swish.PlayOnce(0.5f);
        return input;
    }
}
