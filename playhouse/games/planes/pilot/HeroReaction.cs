/*
 * Names the occasions that HoldSounds and PilotSoundOnEnter pass to CustomHeroSound; the numbers
 * are written out, so moving a line changes no value.
 */
namespace Playhouse.Games.Planes;

/// <summary>What the pilot says something about.</summary>
public enum HeroReaction
{
    Boring = 0,
    Eat = 1,
    Hold = 2,
    EndHold = 3,
    Stun = 4,
    FrontHappy = 5,
    Clash = 6,
    FliesDown = 7,
    Sneezes = 8,
    PlaneTurns = 9,
    ColoringWow = 10,
    ColoringLike = 11,
    ColoringGlad1 = 12,
    ColoringGlad2 = 13,
    ColoringDontLike = 14,
    ColoringFollowing = 15,
    ColoringCough = 16,
    ColoringSneeze = 17,
    ColoringHello = 18,
    Happy = 19,
    Blushed = 20,
    No = 21,
    Wow = 22,
    Wow2 = 23,
    TurnPlane = 24,
    TurnPlane2 = 25,
    Lick = 26,
}
