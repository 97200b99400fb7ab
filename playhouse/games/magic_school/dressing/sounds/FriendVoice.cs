/*
 * Loads a hero's sounds into one SoundSet on its body and plays them by name, so that
 * FriendSoundOnEnter, for one, needs to know only what is said and not by whom.
 */
namespace Playhouse.Games.Dressing;

/// <summary>What is heard of a hero, one sound at a time. None of them has words.</summary>
internal sealed class FriendVoice : Component
{
    private const float BreakingOff = 0.08f;

    /// <summary>
    /// Each hero needs a sound for each of these, besides its own from OwnOf.
    /// </summary>
    private static readonly string[] _all = ["eager", "doubt", "pleased", "giggle", "jump", "bored"];

    private string _hero = "";
    private SoundSet _sounds = null!;

    public static void AddTo(SceneObject body, HeroName hero)
    {
        var name = $"{hero}".ToLowerInvariant();
        var sounds = body.Add(new SoundSet
        {
            Variations = [.. _all.Concat(OwnOf(hero)).Select(what => Content.Sound($"dressing/{name}-{what}"))],
        });
        body.Add(new FriendVoice { _hero = name, _sounds = sounds });
    }

    /// <param name="what">As in "giggle".</param>
    public void Say(string what)
    {
        // Comes before Play, or it would fade out the new sound too.
        _sounds.FadeOut(BreakingOff);
        // For the tiger "giggle" becomes "tiger-giggle".
        _sounds.Play($"{_hero}-{what}");
    }

    private static string[] OwnOf(HeroName hero) => hero switch
    {
        HeroName.Cat => ["washes"],
        HeroName.Tiger => ["breathes-in", "roars"],
        HeroName.Panda => ["dozes"],
        _ => ["juggles"],
    };
}
