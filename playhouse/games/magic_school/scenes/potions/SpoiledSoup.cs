namespace Playhouse.Games.MagicSchool;

/// <summary>A spoiled potion is a joke: the cauldron burps a bubble with a thing in it that nobody has put in.</summary>
internal static class SpoiledSoup
{
    private static readonly string[] _things = ["thing.duck", "thing.sock", "thing.teapot"];

    private static readonly Clip _burp = new("burp", 3.5f,
        Clip.Move("Bubble",
            (0, 0, 0), (0.5f, 0, 1.4f), (1.1f, 0.25f, 2.3f), (1.7f, -0.15f, 2.75f), (2, 0, 2.8f), (2.15f, 0, 2.9f), (2.65f, 0, -1.6f)),
        Clip.Scale("Bubble",
            (0, 0), (0.35f, 0.9f), (0.5f, 1.2f, 1), (0.7f, 1, 1.15f),
            (0.95f, 1.12f, 1.02f), (1.25f, 1.02f, 1.1f), (1.6f, 1.1f, 1.04f), (2, 1.06f)),
        Clip.Turn("thing*", (0.4f, -14), (0.9f, 12), (1.4f, -10), (1.9f, 6), (2.1f, 0), Key.Linear(2.65f, 170)),
        Clip.Scale("bubble", (1.95f, 1), (2.05f, 1.25f)),
        Clip.Fade("bubble", (1.97f, 1), (2.07f, 0)),
        Clip.Call<PotionsWrongPotion>(2, potion => potion.PlayWrongPotionsSound()),
        Clip.Call<EmptyScriptWithInvoke>(2.5f, script => script.InvokeAction()),
        Clip.Call<PotionsWrongPotion>(3.45f, potion => potion.OnAnimationcomplete()));

    /// <param name="splash">The drops of the soup, for when the thing falls back into it.</param>
    /// <returns>The joke, hidden until a potion is spoiled.</returns>
    public static SceneObject AddTo(SceneObject room, ParticleEmitter splash)
    {
        var spoiled = new PotionsWrongPotion { _potionsScreen = SchoolScreens.Potions };
        spoiled._wrongPotionShake.Add(() => PotionsSounds.Play("burp-pop"));
        var joke = room.Add("Burp", at: (0, 1.05f), new SortingGroup { Order = PotionsCauldron.OrderBehindRim });
        var figure = joke.Add("Bubble").Add(PotionsArt.Figure("burp")).Get<Figure>()!;
        joke.Add(spoiled);
        joke.Add(new EmptyScriptWithInvoke()).onanimationcomplete.Add(splash.Play);
        joke.PlayWhenShown(_burp);
        joke.Add(new ThingCycler { _figure = figure });
        joke.Active = false;
        return joke;
    }

    private sealed class ThingCycler : Component
    {
        internal Figure _figure = null!;

        private int _next = Chance.Range(0, _things.Length);

        protected override void OnEnable() => _figure.Show(_things[_next++ % _things.Length]);
    }
}
