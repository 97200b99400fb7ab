/*
 * Runs a glow by driving four shader numbers on the materials of the target's mesh component.
 * Start clears what still runs and calls Shine, whose tween sends a share through every setting.
 * When a round ends, EndRound either completes the action or waits and calls Shine again. Both the
 * round and the wait are kept in one field, so StopPlaying ends whichever is under way.
 */
using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Lets the light of a <see cref="GlowMeshComponent"/> run. Each of its settings goes from one value to another.</summary>
public sealed class GlowAction : BaseAction
{
    private static readonly NameId _opacity = "_Opacity";
    private static readonly NameId _center = "_Center";
    private static readonly NameId _size = "_Size";
    private static readonly NameId _pow = "_Pow";

    internal TweenUI.EaseType easeType;
    /// <summary>
    /// In this and the other pairs X is the value at share 0 and Y at share 1: a size of (0, 2) is
    /// 0.5 at share 0.25.
    /// </summary>
    internal Vector2 size;
    internal Vector2 center;
    internal Vector2 power;
    internal Vector2 opacity;

    /// <summary>Seconds before a loop begins anew.</summary>
    internal float interval;

    internal bool loop;
    internal bool pingPong;

    /// <summary>The light, or the wait for the next one.</summary>
    internal TweenUI.Base? tween;

    private GlowMeshComponent? Glow => targetNode.Alive()?.meshComponent as GlowMeshComponent;

    protected override void ReadSettings(Table data)
    {
        easeType = data.GetEase();
        size = data.Get("size", Vector2.Zero);
        center = data.Get("center", Vector2.Zero);
        var given = data.Get("power", Vector2.Zero);
        // Keeps both ends above zero, so a missing power runs as 0.0001 and not as 0.
        power = (Math.Clamp(given.X, 0.0001f, 1000), Math.Clamp(given.Y, 0.0001f, 1000));
        opacity = data.Get("opacity", Vector2.One);
        interval = data.GetFloat("interval", 0);
        loop = data.Get("loop", false);
        pingPong = data.Get("ping_pong", false);
    }

    public override void Start()
    {
        base.Start();
        if (Glow is not { } glow)
            return;
        // The field holds one tween only, so an earlier round must be stopped before Shine
        // overwrites it.
        StopPlaying();
        Shine(glow);
    }

    public override void StopPlaying()
    {
        tween?.Stop();
        tween = null;
        Glow?.Hide();
    }

    private void Shine(GlowMeshComponent glow)
    {
        var materials = glow.MaterialsClone;
        tween = TweenUI.Value(time).OnUpdate(Show).Ease(easeType).SetPingPong(pingPong).OnComplete(() => EndRound(glow));
        Run(tween, targetNode);

        void Show(float share)
        {
            foreach (var material in materials)
            {
                material.SetNumber(_opacity, At(opacity, share));
                material.SetNumber(_center, At(center, share));
                material.SetNumber(_size, At(size, share));
                material.SetNumber(_pow, At(power, share));
            }
        }
    }

    private void EndRound(GlowMeshComponent glow)
    {
        if (!loop)
        {
            Complete();
            return;
        }
        // Without a time or an interval, rounds would follow each other with nothing between them,
        // so the loop ends here and Complete is not called.
        if (interval <= 0 && time <= 0)
        {
            Log.Error("Invalid timing for glow action");
            return;
        }
        tween = TweenUI.Delay(interval, () => Shine(glow));
        Run(tween);
    }

    private static float At(Vector2 range, float share) => Calc.Lerp(range.X, range.Y, share);
}
