using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Builds those who fly with the plane for a while, and the places where they wait for it.</summary>
internal static class Companion
{
    /// <summary>The object of each that shows to which side it flies.</summary>
    public const string Facing = "Facing";

    /// <summary>The sorting order, behind plane and pilot but before all else.</summary>
    private const int Order = 190;
    private const float Reach = 2.4f;

    /// <summary>How far above the plane's way it waits, in units. On the way, the plane would hide it.</summary>
    private const float Height = 2;

    /// <summary>Seconds in which it turns over.</summary>
    private const float Roll = 0.4f;

    private static readonly Clip _right = new("right", 1, Scale(Facing, (0, 1, 1)));

    /// <summary>Turned by half a round, it would stand on its head.</summary>
    private static readonly Clip _left = new("left", 1, Scale(Facing, (0, 1, -1)));

    /// <summary>Moves that keep a companion upright, to whichever side it flies.</summary>
    /// <param name="orientation">The parameter for that side: 1 for the right, -1 for the left.</param>
    /// <param name="turn">A trigger that has to be set as well.</param>
    public static AnimatorMachine Upright(string orientation, string? turn = null)
    {
        return new()
        {
            Parameters = [Parameter.Int(orientation, start: 1), .. turn == null ? Array.Empty<Parameter>() : [Parameter.Trigger(turn)]],
            States = [new("Right", _right), new("Left", _left)],
            FromAny = [To("Right", 1), To("Left", -1)],
        };

        Transition To(string state, int side)
        {
            Condition isThere = new(orientation, Comparison.Equal, side);
            return new(state, turn == null ? [isThere] : [turn, isThere]) { Blend = Roll };
        }
    }

    /// <param name="engine">Is heard all the time.</param>
    public static SceneObject Make(FollowingBot bot, AnimatorMachine machine, SceneObject figure, string engine, float volume)
    {
        var thing = new SceneObject(figure.Name, bot, new SortingGroup { Order = Order }, new Animator(machine), new SoundSource
        {
            Clip = Content.Sound(engine),
            Loops = true,
            PlayOnEnable = true,
            Volume = volume,
            Reach = 14,
        });
        thing.Transform.LocalPosition = (0, Height, 0);
        thing.Add(Facing).Add(figure);
        var area = new BotSpawnArea { _bot = thing };
        area._setOut.Add(() =>
        {
            figure.Get<TouchReaction>()!.React();
            PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Happy);
        });
        return new("Companion", area, new CircleCollider { Radius = Reach, IsTrigger = true }, thing) { Layer = Layers.SkyLife };
    }
}
