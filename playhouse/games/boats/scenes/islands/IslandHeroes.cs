namespace Playhouse.Games.Boats;

/// <summary>The raccoon who plays on an island, in the hat of each world.</summary>
internal static class IslandHeroes
{
    /// <summary>The scale of his drawing. So large he is in his boat, too.</summary>
    public const float Size = 0.8f;

    /// <inheritdoc cref="HeroTemplates.OnIslands"/>
    public static MiniGameHero.HeroDatum[] Make(AnimatorMachine moves, float size = Size, Action<SceneObject>? equip = null) =>
        [.. HeroTemplates.OnIslands(moves, size, equip).Select(hero => new MiniGameHero.HeroDatum(hero.Template, hero.World))];
}
