using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Answers of what lives along the road: large enough to be seen from a car that drives by.</summary>
internal static class RoadTouchReactions
{
    /// <summary>Under a finger it swells, and swings back to its own size.</summary>
    /// <param name="by">The share of its size.</param>
    public static SceneObject Swells(this SceneObject thing, string sound, float pitch = 1, float by = 0.35f)
    {
        Tween? swing = null;
        thing.Add(new CornerTouchFilter());
        thing.Add(new TouchReaction
        {
            _sound = Content.Sound(sound),
            _pitch = pitch,
            _reaction = () =>
            {
                // The next one begins from its own size again.
                swing?.Finish();
                swing = thing.Transform.PunchScale(thing.Transform.Scale * by, 0.9f, swings: 5);
            },
        });
        return thing;
    }
}
