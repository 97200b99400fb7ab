using Playhouse.Core;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>What all pictures have in common that the plane makes of stars.</summary>
internal static class StarPictures
{
    /// <summary>The trigger of a picture's animator, once the picture is whole.</summary>
    public const string Complete = "Complete";

    /// <summary>Seconds in which it then shows what it can.</summary>
    public const float Seconds = 4.6f;

    /// <summary>The scale of a picture that flies along with the plane.</summary>
    private const float BesideScale = 0.5f;

    /// <summary>One at a time, and each time another one.</summary>
    public static Encounter Friend => new("meet-star-picture", Make) { Folder = "planes/star-games" };

    /// <summary>It flies along for a while, so that the child sees what it does.</summary>
    /// <param name="beside">Where, from the pilot's face.</param>
    public static void Celebrate(SceneObject picture, Vector2 beside)
    {
        Content.Sound("star-picture").PlayOnce();
        PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Laugh);
        if (PlaneData.instance?.currentPlaneBehaviour is not { } plane || picture.GetAbove<PlaneEscort>() is not { } escort)
            return;
        escort._place = beside;
        escort.Join(plane);
    }

    /// <summary>Plays a sound at a moment of a clip.</summary>
    public static ClipItem Sounds(float at, string sound) => Clip.Call(at, () => Content.Sound(sound).PlayOnce());

    /// <summary>What comes out of a picture that is whole.</summary>
    public static ParticleEmitter Shower(float from, float seconds) => new()
    {
        Sprites = [Content.Art("little-star"), Content.Art("twinkle")],
        InWorld = false,
        PlayOnEnable = false,
        Loops = false,
        StartDelay = from,
        Duration = seconds,
        MaxCount = 140,
    };

    /// <summary>The sparkles of a star that is caught.</summary>
    public static ParticleEmitter Sparkles(int count)
    {
        var sparkles = Sparkle.Stars();
        sparkles.Loops = false;
        sparkles.Duration = 0.1f;
        sparkles.Burst = count;
        sparkles.Speed = (1.5f, 4.5f);
        sparkles.Size = (0.7f, 1.4f);
        return sparkles;
    }

    private static SceneObject Make()
    {
        var figures = StarFigures.Make();
        SceneObject[] turns = [StarTricks.Teapot(), figures, StarTricks.Snail(), figures, StarTricks.Fish(), figures];
        var view = new SceneObject("View");
        foreach (var picture in turns.Distinct())
            view.Add(picture);
        return new SceneObject("Star pictures",
            new SortingGroup { Order = SkyThing.Behind },
            new ChildCycler { _turns = turns },
            new StarPictureRespawner { _view = view.Transform },
            new LastStars { _view = view.Transform },
            new PlaneEscort { _seconds = Seconds, _scale = BesideScale },
            view);
    }
}
