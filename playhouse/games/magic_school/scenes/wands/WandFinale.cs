/*
 * Builds the finale: for each wand style a wand and a sky with guests, all below one stage that
 * stays hidden until it is needed. MagicWandFinalAnimation receives the stage and the list of
 * pairs. A wand's animator goes from "Appear" to the looping "Show", and GoToPanel sends the
 * visible wand on to "Go", where it shrinks away.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The earned wand, large, before a sky of its own and among those whom it calls.</summary>
internal static class WandFinale
{
    /// <summary>
    /// The orders leave room between the layers: guests stand before the sky and behind the wand,
    /// and the wand stays below the light of WandEffects at 160, out of which it appears.
    /// </summary>
    private const int SkyOrder = 120;
    private const int GuestsOrder = 122;
    private const int WandOrder = 155;
    private const float WandSize = 1.25f;

    private static readonly Clip _appear = new("appear", 1.1f,
        Clip.Scale("wand", (0, 0.1f), (0.4f, 1.18f), (0.6f, 0.94f), (0.78f, 1.03f), (0.95f, 1)),
        Clip.Turn("wand", (0, -200), (0.5f, 12), (0.75f, -6), (1, 0)))
    { SkipsBlend = true };

    /// <summary>
    /// The parts swing once, twice and three times within the same 2.4 seconds. As these are whole
    /// swings, each ends where it began and the loop shows no seam.
    /// </summary>
    private static readonly Clip _show = new("show", 2.4f,
        Clip.Turn("wand", Clip.ToAndFro(2.4f, 1, 0, -10)),
        Clip.Lift("wand", Clip.ToAndFro(2.4f, 2, 0, 0.14f)),
        Clip.Turn("top", Clip.ToAndFro(2.4f, 3, 0, 5)),
        Clip.Scale("top", Clip.ToAndFro(2.4f, 3, 1, 1.04f)))
    { Loops = true };

    /// <summary>Into the middle of the panel, which opens meanwhile.</summary>
    private static readonly Clip _goToPanel = new("go", 0.7f,
        Clip.Move("wand", (0, 0, 0), (0.2f, 0, 0.5f), (0.7f, 0, -5.2f)),
        Clip.Scale("wand", (0, 1), (0.2f, 1.1f), (0.62f, 0.3f), (0.7f, 0)))
    { StaysAtEnd = true };

    /// <summary>
    /// No transition leads to "Go", so it has to be played by name, as GoToPanel does.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        States = [new("Appear", _appear) { Transitions = [new("Show")] }, new("Show", _show), new("Go", _goToPanel)],
    };

    /// <summary>Above the open panel.</summary>
    public static Vector2 Place => (0, 0.6f);

    public static MagicWandFinalAnimation AddTo(SceneObject room)
    {
        var stage = room.Add("Finale", new GroupFadeOut());
        MagicWandAnimationItem[] items =
            [.. WandStyle.All.Select(style => new MagicWandAnimationItem(style.Type, AddWand(stage, style), AddSky(stage, style)))];
        // The stage is hidden, but the component that gets it sits on an object beside it and so
        // stays active.
        stage.Active = false;
        return room.Add("Final animation").Add(new MagicWandFinalAnimation { _animation = stage, _wands = items });
    }

    /// <summary>The wand that is shown goes to where it is counted.</summary>
    public static void GoToPanel(MagicWandFinalAnimation finale)
    {
        // Wands of other styles, or all of them while the stage is hidden, aren't active in the
        // tree and are passed over.
        foreach (var item in finale._wands)
            if (item.Wand.ActiveInTree)
                item.Wand.Get<Animator>()!.Play("Go");
    }

    private static SceneObject AddWand(SceneObject stage, WandStyle style)
    {
        // The clips address a part called "wand", so the figure has to be renamed from its
        // drawing. The object around it stays at Place, and the moves count from there: "Go" ends
        // at 0.6 - 5.2 = -4.6.
        var figure = Content.Figure($"magic_wands/wand-{FileNames.Of($"{style.Type}")}", WandSize);
        figure.Name = "wand";
        var wand = stage.Add($"Wand {style.Type}", at: Place, new SortingGroup { Order = WandOrder }, new Animator(_machine));
        wand.Add(figure);
        return wand;
    }

    private static SceneObject AddSky(SceneObject stage, WandStyle style)
    {
        var sky = stage.Add($"Sky {style.Type}");
        var light = Content.Art("magic_wands/finale-light");
        sky.Add("Light", new SpriteRenderer { Sprite = light, Color = Color.Parse(style.Sky), Order = SkyOrder });
        // The group holds whatever the guests use as orders of their own, so none of them can get
        // in front of the wand.
        sky.Add("Guests", new SortingGroup { Order = GuestsOrder }).Add(style.Guests());
        return sky;
    }
}
