namespace Playhouse.Games.Boats;

/// <summary>The raccoon who plays on an island, in the hat of each world.</summary>
internal static class IslandHeroes
{
    /// <inheritdoc cref="HeroTemplates.OnIslands"/>
    public static MiniGameHero.HeroDatum[] Make(AnimatorMachine machine, float size, Action<SceneObject>? equip = null) =>
        [.. HeroTemplates.OnIslands(machine, size, equip).Select(hero => new MiniGameHero.HeroDatum(hero.Template, hero.World))];
}
