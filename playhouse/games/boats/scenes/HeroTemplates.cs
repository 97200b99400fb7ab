using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The raccoon in five hats, one for each world.</summary>
internal static class HeroTemplates
{
    /// <summary>Of his object, in a boat's drawing. At it, the part of him that feels paint covers his head.</summary>
    public const float Scale = 0.445f;

    private const float FigureScale = 1.527f;

    private static readonly Vector2 _figureBelowHead = (-0.17f, -2.31f);

    private static readonly (IslandType World, string Hat)[] _hats =
    [
        (IslandType.BoatStandart, "captain"), (IslandType.BoatIndustrial, "north"), (IslandType.BoatPirate, "pirate"),
        (IslandType.BoatMorphing, "dino"), (IslandType.BoatSuperhero, "wizard"),
    ];

    public static IEnumerable<HeroData> All => _hats.Select(hero => new HeroData(Of(hero.World), hero.World));

    public static IEnumerable<GameTemplate> AsTemplates =>
        from hero in _hats
        select new GameTemplate(KeyOf(hero.World), () => Make(hero.Hat)) { ArtFolders = ["shared/figures", "boats/hats"] };

    public static Template Of(IslandType world) => Templates.Find(KeyOf(world))!;

    private static string KeyOf(IslandType world) => $"Boats/Hero/{world}";

    private static SceneObject Make(string hat)
    {
        var hero = new SceneObject("Hero", new SortingGroup());
        hero.Transform.Scale = new Vector3(Scale, Scale, 1);
        var raccoon = hero.Add(Content.Figure("raccoon", FigureScale), at: _figureBelowHead);
        raccoon.Get<Figure>()!.Put("hat", Content.Figure($"boats/hat-{hat}"));
        hero.Add(new Hero { heroAnimation = raccoon.Add(new Animator(AnimatorMachine.Reactions("idle"))) });
        return hero;
    }
}
