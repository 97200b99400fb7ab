/*
 * Loads the driver's sounds and spreads them over the fields of a HeroSound, from which
 * DriverStateMachine has one played as a mood begins.
 */
namespace Playhouse.Games.Cars;

/// <summary>Which of the driver's sounds belong to which mood. Moods that sound alike share them.</summary>
internal static class DriverVoice
{
    /// <summary>
    /// Loads the sets anew at each call, so call it once per driver and keep the result.
    /// </summary>
    public static HeroSound Make()
    {
        // Sets for more than one mood are loaded first and then shared as the same array: whoever
        // changes scare changes fear too.
        var (wow, joy, laugh, scare) = (All("wow-1", "wow-2"), All("joy-1", "joy-2", "joy-3"), All("laugh-1", "laugh-2"), All("scare-1", "scare-2"));
        var (hi, no, jump, sad) = (All("hi-1", "hi-2"), All("no"), All("jump"), All("sad"));
        var (yawn, eat, stun) = (All("yawn"), All("eat"), All("stun"));
        return new HeroSound
        {
            wow = wow,
            joy = joy,
            longJoy = All("joy-3"),
            cheerful = joy,
            laught = laugh,
            scare = scare,
            fear = scare,
            stars = stun,
            takeWing = jump,
            jump = jump,
            hi = hi,
            no = no,
            headshaking = no,
            sad = sad,
            whistle = All("whistle"),
            yawn = yawn,
            boring = yawn,
            cough = All("cough"),
            sneeze = All("sneeze"),
            eating = eat,
            openMouth = wow,
            underwater = jump,
            glasses = laugh,
            ought = wow,
            coloringWow = wow,
            like = joy,
            glad1 = laugh,
            glad2 = joy,
            dontLike = no,
            following = hi,
            coloringBoring = yawn,
        };
    }

    /// <summary>
    /// The names are only endings: "joy-1" is looked for as "cars/raccoon-joy-1".
    /// </summary>
    private static SoundClip[] All(params string[] names) => [.. names.Select(name => Content.Sound($"cars/raccoon-{name}"))];
}
