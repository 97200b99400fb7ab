using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>The ground on which the hangars stand, and who lives between them.</summary>
internal static class Airfield
{
    /// <summary>The height of the line on which all stands, from the middle of the picture.</summary>
    public const float Line = -3.4f;

    /// <summary>The sorting order of the hangars, whose planes stand before the upper edge of the ground.</summary>
    public const int HangarOrder = 1;

    /// <summary>The sorting order of buttons, over the hangars.</summary>
    public const int ButtonOrder = 2;

    private const float SkyMiddle = 2.5f;
    private const float SkyHeight = 6.2f;
    private const float GroundMiddle = -4.6f;
    private const float ScreenWidth = Screen.Width / Screen.PixelsPerUnit;
    private const float Between = HangarPlace.Distance / Screen.PixelsPerUnit / 2;

    /// <summary>Who stands between the hangars, from left to right, and how far aside: a windsock blows to the right of its pole.</summary>
    private static readonly (Func<SceneObject> Make, float Aside)[] _friends =
    [
        (Windsock.Make, -1), (AirfieldFriends.Owl, 0), (AirfieldFriends.Mole, 0), (Windsock.Make, -1), (AirfieldFriends.Snail, 0),
        (Windsock.Make, -1),
    ];

    /// <summary>Adds the sky behind the clouds of the landscape, down to behind its hills.</summary>
    public static SkyView AddSky(SceneObject landscape)
    {
        var (bottom, top) = PlaneWorlds.All[0].Sky;
        var sky = FlightSky.MakeGradient(bottom, top);
        landscape.Add("Sky", at: (0, SkyMiddle), sky).Transform.Scale = (2 * ScreenWidth, SkyHeight, 1);
        return sky.SceneObject.Add(new SkyView { sprite = sky });
    }

    /// <param name="length">From the first hangar to the last, in units.</param>
    public static SceneObject Make(float length)
    {
        var airfield = new SceneObject("Airfield");
        airfield.Transform.Scale = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        var ground = Content.Art("airfield-ground");
        // As far beyond both ends as the row can be pulled.
        airfield.Add("Ground", at: ((ScreenWidth + length) / 2, GroundMiddle), new SpriteRenderer
        {
            Sprite = ground,
            Mode = SpriteMode.Tiled,
            Size = (length + 3 * ScreenWidth, ground.Shape.Height),
        });
        foreach (var (i, friend) in _friends.Index())
            airfield.Add(friend.Make(), at: (ScreenWidth / 2 + (2 * i - 1) * Between + friend.Aside, Line));
        return airfield;
    }
}
