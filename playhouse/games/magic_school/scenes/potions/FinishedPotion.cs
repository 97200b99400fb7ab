/*
 * Builds the effect of a successful potion and leaves it switched off; activating it sets
 * everything going. The clip then starts, the enable event shows the potion and bursts stars, and
 * the fireworks follow with their own delays. At 2.45 seconds the clip invokes the script, which
 * has the maker show the scroll panel just before the potion falls. PotionsMaker holds the potion
 * and one hidden fill and set of rays for each recipe.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The success: the potion leaps out of the soup, is shown big, and drops into the panel.</summary>
internal static class FinishedPotion
{
    /// <summary>Over the panel, into which it drops.</summary>
    private const int PotionOrder = 160;

    /// <summary>Behind the cauldron.</summary>
    private const int LightOrder = 5;

    /// <summary>Places round the potion, in the order in which the fireworks burst.</summary>
    private static readonly Vector2[] _fireworks = [(-4.9f, 1.1f), (4.7f, 1.3f), (-7.2f, -0.4f), (7.4f, 0.7f)];

    /// <summary>
    /// The names must match the children made in AddTo. The potion stands still until 2.5 seconds,
    /// hops, and by 3 seconds has dropped to -7.8 at 0.42 of its size. The panel is called at 2.45,
    /// which leaves it about half a second to arrive before the potion does.
    /// </summary>
    private static readonly Clip _show = new("show", 3.4f,
        Clip.Scale("Potion",
            (0, 0), (0.4f, 1.15f), (0.55f, 0.94f), (0.7f, 1.02f), (0.85f, 1),
            (1.4f, 1), (1.6f, 1.08f), (1.8f, 1), (2.5f, 1), (2.62f, 1.1f), (3, 0.42f)),
        Clip.Move("Potion", (0, 0, -2.6f), (0.4f, 0, 0.45f), (0.6f, 0, 0), Key.Corner(2.5f, 0), (2.65f, 0, 0.5f), (3, 0, -7.8f)),
        Clip.Turn("Potion", (0, -60), (0.45f, 10), (0.65f, -5), (0.85f, 0), (1.4f, 0), (1.55f, 6), (1.75f, -5), (1.95f, 0)),
        Clip.Scale("Light", (0, 0), (0.25f, 0), (0.6f, 1.1f), (0.8f, 1), (2.45f, 1), (2.7f, 0)),
        Clip.Turn("Rays", Key.Linear(0, 0), Key.Linear(3.4f, 70)),
        Clip.Call<EmptyScriptWithInvoke>(2.45f, script => script.InvokeAction()));

    /// <returns>The effect, hidden until the potion is made.</returns>
    public static SceneObject AddTo(SceneObject room)
    {
        var effect = room.Add("Magic", at: (0, 3.2f));
        var light = effect.Add("Light", new SortingGroup { Order = LightOrder });
        var rays = light.Add("Rays");
        light.Transform.Scale = (1.3f, 1.3f, 1);
        var potion = effect.Add("Potion", new SortingGroup { Order = PotionOrder });
        var bottle = potion.Add("Bottle");
        bottle.Transform.Scale = (1.9f, 1.9f, 1);
        // Fill and rays of a recipe are paired here by colour, and both start hidden.
        PotionsItem[] items =
        [
            .. PotionRecipe.All.Select(recipe => new PotionsItem(recipe.Color, bottle.AddFill(recipe), AddRays(rays, recipe.Color))),
        ];
        light.Add("Halo", new SpriteRenderer { Sprite = PotionsArt.Picture("potion-halo"), Color = Color.Parse("#fff6e3") });
        bottle.AddGlass();

        // The maker hangs on the room and not on the effect, so it is not switched off together
        // with it.
        var maker = room.Add("Maker").Add(new PotionsMaker
        {
            _potionsScreen = SchoolScreens.Potions,
            _potionsItemArray = items,
            _potionMaker = potion,
        });
        var script = effect.Add(new EmptyScriptWithInvoke());
        script.onanimationcomplete.Add(maker.ShowScrollPanel);
        effect.PlayWhenShown(_show);
        effect.Add(new EnableEventDispatcher())._enabled.Add(() =>
        {
            // The maker has hidden the potion before.
            potion.Active = true;
            room.BurstStars(effect.Transform.Position);
        });
        var sky = effect.Add("Fireworks", new SortingGroup { Order = LightOrder });
        // The bursts begin after 0.4, 0.75, 1.1 and 1.45 seconds. The same index picks the colour,
        // so PartyColors needs at least as many entries as there are places.
        for (var i = 0; i < _fireworks.Length; i++)
            sky.Add("Firework", at: _fireworks[i], Bursts.Firework(Bursts.PartyColors[i], delay: 0.4f + i * 0.35f));
        effect.Active = false;
        return effect;
    }

    /// <summary>
    /// The tint is the soup's colour moved 35 percent towards white, so the rays are paler than the
    /// soup itself.
    /// </summary>
    private static SceneObject AddRays(SceneObject rays, PotionColor color)
    {
        var tint = Color.Lerp(SoupBubbles.Of(color), Color.White, 0.35f);
        var shown = rays.Add($"{color}", new SpriteRenderer { Sprite = PotionsArt.Picture("potion-rays"), Color = tint });
        shown.Active = false;
        return shown;
    }
}
