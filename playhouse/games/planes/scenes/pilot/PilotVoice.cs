/*
 * Builds the component that gives the raccoon his voice in the plane: a table from each reaction
 * to the clips that can answer it, with rests for the holding sounds. PilotTemplate.Make calls
 * Make once for every pilot that it builds and adds the result to him. The clips are loaded first
 * as named groups, and the table then hands the same group to several reactions.
 */
using static Playhouse.Games.Vehicles.HeroMoodSounds;

namespace Playhouse.Games.Planes;

/// <summary>Which of the raccoon's sounds belong to what he does as a pilot.</summary>
internal static class PilotVoice
{
    public static CustomHeroSound Make()
    {
        // Groups shared below are loaded here once, so the reactions that use them point to one
        // array. A change to joy, for example, is heard in FrontHappy, PlaneTurns, Wow2,
        // ColoringLike and ColoringGlad2 alike.
        SoundClip[] wow = All("wow-1", "wow-2"), joy = All("joy-1", "joy-2", "joy-3");
        SoundClip[] laugh = All("laugh-1", "laugh-2"), hi = All("hi-1", "hi-2");
        SoundClip[] scare = All("scare-1", "scare-2"), no = All("no"), jump = All("jump"), sneeze = All("sneeze"), eat = All("eat");
        // Clash and FliesDown spread their groups into arrays of their own: FliesDown names
        // scare-1, scare-2, wow-1 and wow-2, while scare and wow stay as they are for others. Only
        // Hold and EndHold have a rest, of 12 each.
        return new CustomHeroSound
        {
            _clips = new Dictionary<HeroReaction, SoundClip[]>
            {
                [HeroReaction.Boring] = All("whistle"),
                [HeroReaction.Eat] = eat,
                [HeroReaction.Lick] = All("lick"),
                [HeroReaction.Hold] = All("hold-1", "hold-2"),
                [HeroReaction.EndHold] = All("phew"),
                [HeroReaction.Stun] = All("stun"),
                [HeroReaction.Clash] = [.. scare, .. All("shake")],
                [HeroReaction.FliesDown] = [.. scare, .. wow],
                [HeroReaction.Sneezes] = sneeze,
                [HeroReaction.Happy] = laugh,
                [HeroReaction.Blushed] = All("shy"),
                [HeroReaction.FrontHappy] = joy,
                [HeroReaction.PlaneTurns] = joy,
                [HeroReaction.TurnPlane] = wow,
                [HeroReaction.TurnPlane2] = jump,
                [HeroReaction.Wow] = wow,
                [HeroReaction.Wow2] = joy,
                [HeroReaction.No] = no,
                [HeroReaction.ColoringWow] = wow,
                [HeroReaction.ColoringLike] = joy,
                [HeroReaction.ColoringGlad1] = laugh,
                [HeroReaction.ColoringGlad2] = joy,
                [HeroReaction.ColoringDontLike] = no,
                [HeroReaction.ColoringFollowing] = hi,
                [HeroReaction.ColoringCough] = All("cough"),
                [HeroReaction.ColoringSneeze] = sneeze,
                [HeroReaction.ColoringHello] = hi,
            },
            _rests = new Dictionary<HeroReaction, float> { [HeroReaction.Hold] = 12, [HeroReaction.EndHold] = 12 },
        };
    }
}
