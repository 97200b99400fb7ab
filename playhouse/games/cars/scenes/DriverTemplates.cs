using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The raccoon at the wheel, with a hat for each world of cars.</summary>
internal static class DriverTemplates
{
    // Small enough for a car, whose body hides him up to the chest.
    private const float Size = 0.55f;
    private const int BehindTheBody = -1;

    public static IEnumerable<GameTemplate> AsTemplates =>
        from world in CarWorld.All
        select new GameTemplate(world.Driver, () => Make(world.Hat)) { ArtFolders = ["cars/driver", "garage/heroes", "shared/figures"] };

    /// <summary>A carrier with the raccoon's hips at its origin. Whoever moves him moves the carrier; his poses are his own.</summary>
    private static SceneObject Make(string hat)
    {
        var raccoon = Content.Figure("shared/raccoon", Size);
        (raccoon.Name, raccoon.Tag) = (ConstantsCars.Hero, ConstantsCars.Hero);
        var figure = raccoon.Get<Figure>()!;
        figure.Put("hat", Content.Figure($"cars/{hat}"));
        // His paws reach before his face.
        foreach (var arm in (string[])["arm-left", "arm-right"])
            figure.Part(arm).Get<SpriteRenderer>()?.Order = 1;

        var head = figure.Part("head");
        HeroHeadEffects.AddTo(head);
        head.Add(new CircleCollider { IsTrigger = true, Radius = 1.9f, Offset = (0, 1.2f) });
        head.Add(new HeroHeadAnimation());

        var tap = new HeroTap();
        tap.onClick.Add(tap.PlayRandom);
        raccoon.Add(tap);
        raccoon.Add(new BoxCollider { IsTrigger = true, Size = (2.6f, 2.6f), Offset = (0, -1.1f) });
        raccoon.Add(new SortingGroup { Order = BehindTheBody });
        raccoon.Add(new Animator(DriverStateMachine.Machine));
        raccoon.Add(HeroMoodSounds.Make());
        raccoon.Add(new TakePhoto());
        raccoon.Add(new HeroAnimation());

        var carrier = new SceneObject("Driver");
        carrier.Add(raccoon, at: -figure.Part("body").Transform.LocalPosition * Size);
        return carrier;
    }
}
