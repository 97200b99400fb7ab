using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The raccoon in the hats of all worlds.</summary>
internal static class HeroTemplates
{
    /// <summary>The size of his object in a boat's drawing, at which the collider that feels paint covers his head.</summary>
    public const float Scale = 0.52f;

    private const float FigureScale = 1.527f;

    /// <summary>How far his pupils go, at the size that he has in the boathouse.</summary>
    private const float PupilReach = 0.09f;

    /// <summary>The height at which the sea covers his face.</summary>
    private const float HeadUnderWater = -2;

    private static readonly Vector2 _figureBelowHead = (-0.17f, -2.31f);

    // Places seen from the middle of his head.
    private static readonly Vector2 _face = (0, -0.9f);
    private static readonly Vector2 _mouth = (0.1f, -2);

    // What is held before his face reaches up to his hat: so his mouth doesn't feel what is let go over the boat.
    private static readonly Vector2 _bite = (2.2f, 2.5f);
    private static readonly Vector2 _biteAboveFace = (0, 2.8f);

    public static IEnumerable<HeroData> All => Ports.All.Select(static port => new HeroData(Of(port.World), port.World));

    public static IEnumerable<GameTemplate> AsTemplates =>
        from port in Ports.All
        select new GameTemplate(KeyOf(port.World), () => Make(port.Hat))
        {
            ArtFolders = ["shared/figures", "garage/heroes", DrawingOf(port.Hat), "boats/water"],
        };

    /// <summary>The raccoon in the hat of each world, without a boat: for the games of the islands.</summary>
    /// <param name="machine">What he does there.</param>
    /// <param name="size">The scale of his drawing.</param>
    /// <param name="equip">Gives him what he needs.</param>
    public static IEnumerable<(IslandType World, Template Template)> OnIslands(
        AnimatorMachine machine, float size, Action<SceneObject>? equip = null) =>
        Ports.All.Select(port => (port.World, new Template($"Raccoon with {port.Hat}", () =>
        {
            var raccoon = Draw(port.Hat, size);
            raccoon.Add(new Animator(machine));
            equip?.Invoke(raccoon);
            return raccoon;
        })));

    public static Template Of(IslandType world) => Templates.Find(KeyOf(world))!;

    /// <summary>He may have sailed to another world since he came on board.</summary>
    public static void ChangeHat(Hero hero, IslandType world)
    {
        var figure = hero.heroAnimation.Get<Figure>()!;
        figure.Clear("hat");
        var hat = Ports.Of(world).Hat;
        // He came with the drawing of another one.
        Content.Load(DrawingOf(hat)).BoundTo(PutHat(figure, hat));
    }

    private static string KeyOf(IslandType world) => $"Boats/Hero/{world}";

    private static SceneObject Draw(string hat, float size)
    {
        var raccoon = Content.Figure("raccoon", size);
        var figure = raccoon.Get<Figure>()!;
        PutHat(figure, hat);
        // His paws reach before his face.
        foreach (var arm in (string[])["arm-left", "arm-right"])
            figure.Part(arm).Get<SpriteRenderer>()?.Order = 1;
        HeroHeadEffects.AddTo(figure.Part("head"));
        SailorHeadEffects.AddTo(figure.Part("head"));
        raccoon.Add(HeroMoodSounds.Make());
        return raccoon;
    }

    private static SceneObject Make(string hat)
    {
        var raccoon = Draw(hat, FigureScale);
        var figure = raccoon.Get<Figure>()!;
        // The boat has no room for it.
        figure.Part("tail").Active = false;

        var hero = new SceneObject("Hero", new SortingGroup());
        hero.Transform.Scale = new Vector3(Scale, Scale, 1);
        hero.Add(raccoon, at: _figureBelowHead);
        hero.Add(new HeroStalkingEyes { eyes = [EyeOf("left"), EyeOf("right")] });
        hero.Add(new Hero
        {
            heroAnimation = raccoon.Add(new Animator(SailorStateMachine.Machine)),
            heroTail = figure.Part("tail"),
            _waterLevel = HeadUnderWater,
        });
        hero.Add(MakeMouth(hero.Get<Hero>()!), at: _face);
        return hero;

        Eye EyeOf(string side) => new(figure.Part($"eye-{side}").Transform, figure.Part($"pupil-{side}").Transform, PupilReach);
    }

    private static SceneObject MakeMouth(Hero hero)
    {
        var area = new BoxCollider { Size = _bite, Offset = _biteAboveFace, IsTrigger = true };
        return new SceneObject(ConstantsBoat.eatTrigger, area,
            new HeroEat { _hero = hero, eatCollider = area, mouthPosition = hero.SceneObject.Add("Mouth", at: _mouth).Transform });
    }

    private static SceneObject PutHat(Figure raccoon, string hat)
    {
        var made = Content.Figure(DrawingOf(hat));
        raccoon.Put("hat", made);
        return made;
    }

    private static string DrawingOf(string hat) => $"boats/hat-{hat}";
}
