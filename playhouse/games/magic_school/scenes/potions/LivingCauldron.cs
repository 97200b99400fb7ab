/*
 * Puts the cauldron together: its figure, animator, soups, bubbles and both endings, all handed to
 * one PotionsCauldron, which AddTo returns. That component raises events, and Wire turns them into
 * sounds, splashes and the lick. AddBoiling ties the bubbling sound to two further events that
 * start and stop it. A touch goes directly to the animator without passing through
 * PotionsCauldron.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The cauldron, which has a face and ears. Fruits fall in between its far and its near side.</summary>
internal static class LivingCauldron
{
    /// <summary>
    /// Whatever is to be seen falling into the cauldron needs an order between these two.
    /// </summary>
    private const int FarOrder = 15;
    private const int NearOrder = 25;

    private const string Boiling = "Boiling";
    private const string BoilingSound = "soup-boil";

    private static readonly Vector2 _place = (0, -3.05f);
    private static readonly Vector2 _mouth = (0, 0.9f);

    private static readonly string[] _nearParts = ["belly", "face"];

    public static PotionsCauldron AddTo(SceneObject room)
    {
        var thing = room.Add(PotionsArt.Figure("cauldron"), at: _place);
        var figure = thing.Get<Figure>()!;
        // The name of the top part decides for all the pictures below it, so a nested part lies on
        // the side of its parent whatever its own name is.
        foreach (var part in thing.Transform.Children)
            foreach (var picture in part.SceneObject.GetAllBelow<SpriteRenderer>(Search.All))
                picture.Order = IsNear(part.SceneObject.Name) ? NearOrder : FarOrder;

        var animator = thing.Add(new Animator(CauldronAnimations.Machine));
        var bubbles = room.Add("Bubbles", at: _mouth);
        // One emitter with two uses: Wire plays it for each dropped fruit, and the spoiled soup
        // receives it too.
        var splash = SoupBubbles.AddSplash(bubbles);
        var cauldron = thing.Add(new PotionsCauldron
        {
            _beforeDropPos = room.Add("Above the rim", at: (0, 2.8f)).Transform,
            _insidePos = room.Add("Inside", at: (0, -1.35f)).Transform,
            _cauldronAnimator = animator,
            _magicFVX = FinishedPotion.AddTo(room),
            _wrongPotion = SpoiledSoup.AddTo(room, splash),
            _soupSprite = figure.Part("soup").Get<SpriteRenderer>()!,
            startSoupColor = Color.Parse("#dcf3f6"),
            badSoupColor = SoupBubbles.Silly,
            _soups = new()
            {
                [PotionColor.Yellow] = Soup(SoupBubbles.Yellow),
                [PotionColor.Red] = Soup(SoupBubbles.Red),
                [PotionColor.Blue] = Soup(SoupBubbles.Blue),
                [PotionColor.Green] = Soup(SoupBubbles.Green),
                [PotionColor.Pink] = Soup(SoupBubbles.Pink),
                [PotionColor.Purple] = Soup(SoupBubbles.Purple),
                [PotionColor.Orange] = Soup(SoupBubbles.Orange),
            },
            _wrongParticles = SoupBubbles.AddSilly(bubbles),
        });
        figure.Part("pupils").Add(new FingerEyeTracker { _reach = 0.16f });
        Wire(cauldron, animator, splash);
        AddBoiling(room, cauldron);
        // The offset is half the height, so the box stands on the figure's origin and reaches 3.8
        // upwards.
        thing.Add(new BoxCollider { Size = (5, 3.8f), Offset = (0, 1.9f) });
        // During the two ending clips the laugh trigger finds no transition, so a touch does not
        // interrupt them.
        thing.Add(new TouchReaction
        {
            _reaction = () => animator.Set(CauldronAnimations.Laugh),
            _sound = Content.Sound($"{PotionsRoom.Pack}/cauldron-giggle"),
        });
        return cauldron;

        (Color, ParticleEmitter?) Soup(Color color) => (color, SoupBubbles.AddTo(bubbles, color));
    }

    /// <summary>
    /// Links the cauldron's events to what is seen and heard; the component itself is given no
    /// sounds.
    /// </summary>
    private static void Wire(PotionsCauldron cauldron, Animator animator, ParticleEmitter splash)
    {
        cauldron.FruitsDropInCauldron.Add(() =>
        {
            animator.Set(CauldronAnimations.Lick);
            splash.Play();
            PotionsSounds.Play("fruit-drop");
        });
        cauldron.CoollectedAll.Add(() => PotionsSounds.Play("soup-ready"));
        // The delay lets the sound begin with the first jolt of the wrong clip, provided that the
        // clip starts when this event is raised.
        cauldron.WrongFruit.Add(() => PotionsSounds.Play("hiccups", delay: CauldronAnimations.FirstHiccup));
        cauldron.FinalMagic.Add(() => PotionsSounds.Play("potion-magic"));
        cauldron.WrongPotion.Add(() => PotionsSounds.Play("burp"));
    }

    /// <summary>It goes on for the whole round, so it is soft.</summary>
    private static void AddBoiling(SceneObject room, PotionsCauldron cauldron)
    {
        // The name Boiling is shared by the object and the player's sound group, and the sound's
        // own name by the set and the clip name, so each pair has to change together.
        var sounds = new SoundSet { Variations = [Content.Sound($"{PotionsRoom.Pack}/{BoilingSound}")], Volume = 0.35f };
        var player = new SoundPlayerFromGroup { soundGroup = Boiling, _clipName = BoilingSound };
        var boiling = new RepetitiveDelayedEventInvoke { _invokeDelay = 2 };
        boiling.Event.Add(player.PlaySound);
        cauldron.Boiling.Add(boiling.InitializeRepetitiveInvoke);
        cauldron.StopBoiling.Add(boiling.StopRepetitiveInvoke);
        room.Add(Boiling, sounds, player, boiling);
    }

    /// <summary>
    /// Compares only the beginning: any name that starts with "belly" or "face" counts as near,
    /// while "ear-left" counts as far.
    /// </summary>
    private static bool IsNear(string part) => _nearParts.Any(near => part.StartsWith(near, StringComparison.Ordinal));
}
