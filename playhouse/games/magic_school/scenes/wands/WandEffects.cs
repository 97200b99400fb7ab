using Playhouse.Core;
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>What sparkles in the wands' room.</summary>
internal static class WandEffects
{
    /// <summary>Over the wand, which appears out of the light.</summary>
    private const int LightOrder = 160;

    /// <summary>From the line's end to the wand's middle: its upper end draws.</summary>
    private static readonly Vector2 _heldWand = (-0.6f, -0.6f);

    /// <summary>It grows while the shapes come together, and bursts when the wand is there.</summary>
    private static readonly Clip _glow = new("glow", 4.5f,
        Clip.Scale("ball",
            (0, 0), (0.5f, 0.35f), (1.3f, 0.8f), (1.7f, 0.7f), (2.1f, 0.85f), (2.5f, 0.74f), (2.9f, 0.92f), (3.3f, 0.8f),
            (3.7f, 1.25f), (4.2f, 5)),
        Clip.Fade("ball", (0, 0), (0.3f, 1), (3.75f, 1), (4.4f, 0)))
    { StaysAtEnd = true, SkipsBlend = true };

    /// <summary>Follows the line's end. The object that is switched on and off holds the light; its stars live on without it.</summary>
    public static Transform AddTip(SceneObject room)
    {
        var stars = Sparkle.Stars();
        stars.Shape = new RoundShape { Size = (0.5f, 0.5f) };
        stars.Rate = 10;
        stars.RatePerUnit = 4;
        stars.Speed = (0.4f, 1.6f);
        stars.Size = (0.5f, 1.1f);
        stars.Force = (0, -1.2f);
        stars.InWorld = true;
        stars.Order = SortingOrders.Bursts;
        room.Add("Tip's stars", stars);
        var light = new SpriteRenderer { Sprite = Content.Art("magic_wands/light-ball"), Order = SortingOrders.Bursts - 1 };
        var tip = room.Add("Tip", new WandTipTrail { _stars = stars });
        tip.Add("Light", light).Transform.Scale = (0.2f, 0.2f, 1);
        var wand = new SpriteRenderer { Order = SortingOrders.Bursts };
        tip.Add("Wand", at: _heldWand, wand);
        room.Add("Held wand", new HeldWand { _picture = wand });
        return tip.Transform;
    }

    /// <summary>For three shapes that are drawn.</summary>
    public static SceneObject AddFireworks(SceneObject room)
    {
        var fireworks = room.Add("Fireworks");
        (Vector2 Place, float Delay)[] all =
            [((-6.6f, 3), 0), ((6.2f, 2.6f), 0.35f), ((0, 4.1f), 0.8f), ((-4, 3.8f), 1.5f), ((4.4f, 4), 1.9f)];
        foreach (var (i, (place, delay)) in all.Index())
            fireworks.Add("Firework", at: place, Bursts.Firework(Bursts.PartyColors[i], delay));
        fireworks.Active = false;
        return fireworks;
    }

    public static SceneObject AddLightBall(SceneObject room, PathLine[] shapes)
    {
        var stars = Sparkle.Stars();
        stars.PlayOnEnable = true;
        stars.Loops = false;
        stars.Duration = 3.6f;
        stars.Shape = new RoundShape { Size = (2, 2) };
        stars.Rate = 45;
        stars.Speed = (1.5f, 4);
        stars.Life = (0.8f, 1.4f);
        stars.Size = (0.8f, 1.7f);
        var light = room.Add("Light ball", at: WandShapes.Place,
            new SortingGroup { Order = LightOrder },
            new LightBall { _shapes = [.. shapes.Select(shape => shape.Get<ShapeCharacter>()!._content)] },
            new Animator(new AnimatorMachine { States = [new("Glow", _glow)] }));
        light.Add("Stars", stars);
        light.Add("ball", new SpriteRenderer { Sprite = Content.Art("magic_wands/light-ball") });
        light.Active = false;
        return light;
    }
}
