using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The raccoon at the wheel, with a hat for each world of cars.</summary>
internal static class DriverTemplates
{
    public const string Taxi = "Cars/Driver/Taxi";
    public const string Racer = "Cars/Driver/Racer";

    // Small enough for a car, whose body hides him up to the chest.
    private const float Size = 0.55f;

    public static IEnumerable<GameTemplate> All => [Of(Taxi, "hat-taxi"), Of(Racer, "hat-racer")];

    private static GameTemplate Of(string key, string hat) =>
        new(key, () => Make(hat)) { ArtFolders = ["shared/figures", "cars/driver"] };

    /// <summary>A carrier with the raccoon's hips at its origin. Whoever moves him moves the carrier; his poses are his own.</summary>
    private static SceneObject Make(string hat)
    {
        var raccoon = Content.Figure("shared/raccoon", Size);
        raccoon.Name = ConstantsCars.Hero;
        raccoon.Tag = ConstantsCars.Hero;
        var figure = raccoon.Get<Figure>()!;
        figure.Put("hat", Content.Figure($"cars/{hat}"));
        DriverMarks.AddTo(figure.Part("head"));
        // His paws reach before his face.
        foreach (var arm in (string[])["arm-left", "arm-right"])
            figure.Part(arm).Get<SpriteRenderer>()!.Order = 1;

        var tap = new HeroTap();
        tap.onClick.Add(tap.PlayRandom);
        raccoon.Add(new SortingGroup());
        raccoon.Add(new Animator(DriverMachine.Machine));
        raccoon.Add(DriverVoice.Make());
        raccoon.Add(tap);
        raccoon.Add(new BoxCollider { IsTrigger = true, Size = (2.6f, 2.6f), Offset = (0, -1.1f) });
        figure.Part("head").Add(new CircleCollider { IsTrigger = true, Radius = 1.9f, Offset = (0, 1.2f) });
        figure.Part("head").Add(new HeroHeadAnimation());
        raccoon.Add(new HeroAnimation());
        return new SceneObject("Driver", raccoon.At(-figure.Part("body").Transform.LocalPosition * Size));
    }

    private static SceneObject At(this SceneObject thing, Vector3 place)
    {
        thing.Transform.LocalPosition = place;
        return thing;
    }
}
