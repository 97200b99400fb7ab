using static Stage.Clip;

namespace Playhouse.Games.Garage;

/// <summary>Platforms on which the garage offers things, each with the magnet that brings the next one.</summary>
internal static class Stands
{
    private const float RestHeight = 11;
    private const int BehindVehicle = -2;

    private static readonly AnimatorMachine _pin = new()
    {
        States =
        [
            new("rest", new Clip("rest", 1, Lift(Middle, (0, RestHeight)))),
            new("pinFall1", Falls("pinFall1", 0)),
            new("pinFall2", Falls("pinFall2", 14)),
            new("pinFall3", Falls("pinFall3", -14)),
            new("pinFall4", Falls("pinFall4", 360)),
            new("pinAppear", new Clip("pinAppear", 0.7f, Lift(Middle, (0, 0), (0.35f, 0), (0.7f, RestHeight)))),
        ],
    };

    public static SceneObject AddStand(this SceneObject row, string name, Vector2 at, StickerPlatform platform)
    {
        var pin = row.Add(Content.Figure("garage/pin"), at: at + (0, 2));
        platform.pin = pin.Add(new Animator(_pin));
        pin.Add(new SortingGroup { Order = BehindVehicle });
        return row.Add(name, at: at, platform, new Sound { clip = Content.Sound("garage/pin-drop") },
            new SceneObject("Stand", new SpriteRenderer { Sprite = Content.Art("garage/stand") }));
    }

    private static Clip Falls(string name, float turn) => new(name, 0.3f,
        Lift(Middle, (0, RestHeight), (0.3f, 0)),
        Turn(Middle, (0, turn), (0.3f, 0)));
}
