using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The crystals whirl away into a potion, which shines and then flies down into the panel.</summary>
internal static class MadePotion
{
    private const int SwirlOrder = 6;

    /// <summary>Above the crystals on the plate.</summary>
    private const int FlashOrder = 30;

    /// <summary>Above all crystals, below the panel.</summary>
    private const int PotionOrder = 120;

    private const float PotionSize = 1.9f;

    /// <summary>Seconds after the judgment: the swirl is over, and the potion has been admired.</summary>
    private const float Made = 1.5f;
    private const float Counted = 3.4f;

    private static readonly Vector2 _plate = (1, -1.5f);
    private static readonly Vector2 _shown = (1, -0.4f);

    /// <summary>Places round the potion, in the order in which the fireworks burst.</summary>
    private static readonly Vector2[] _fireworks = [(-3.1f, 0.9f), (3.1f, 0.9f), (-2.5f, -2.3f), (2.5f, -2.3f)];

    /// <summary>As long as the potion is there: it flies off when the panel comes to count it.</summary>
    private static readonly Clip _shine = new("shine", 2.4f,
        Scale("potion", (0, 0), (0.22f, 1.25f), (0.36f, 0.92f), (0.5f, 1.04f), (0.62f, 1), (1.84f, 1), (1.94f, 1.12f), (2.28f, 0.3f)),
        Turn("potion", (0.5f, 0), (0.8f, 7), (1.2f, -7), (1.6f, 5), (1.9f, 0)),
        Move("potion", (1.9f, 0, 0), (2.28f, -1, -4.2f)),
        Scale("lights", (0, 0), (0.3f, 1.12f), (0.45f, 1), (1.85f, 1), (2.1f, 0)),
        Turn("lights", (0, 0), (2.4f, -70)));

    public static SceneObject AddTo(SceneObject room, SoundPlayer sounds)
    {
        var potion = new SceneObject("Made potion") { Active = false };
        var maker = new CrystalPotionMaker
        {
            _roundPotionsScreen = SchoolScreens.RoundPotions,
            _potionMaker = potion,
            crystalPotionsArray = AddPotions(potion),
        };
        potion.PlayWhenShown(_shine);
        foreach (var (index, at) in _fireworks.Index())
        {
            var firework = Bursts.Firework(Bursts.PartyColors[index], delay: 0.25f + 0.25f * index);
            firework.Order = SortingOrders.Bursts;
            potion.Add("Firework", at: at, firework);
        }
        room.Add(potion, at: _shown);
        room.Add(maker);

        var effect = new SceneObject("Magic effect") { Active = false };
        effect.Add("swirl", new SpriteRenderer { Sprite = CrystalsRoom.Art("swirl"), Order = SwirlOrder });
        effect.Add("flash", new SpriteRenderer { Sprite = CrystalsRoom.Art("flash"), Order = FlashOrder });
        effect.PlayWhenShown(new Clip("swirl", Counted + 0.1f,
            // The whirl seizes all crystals at once: that is too quick to be seen.
            Scale("flash", (0, 2.5f), (0.5f, 2.7f), (0.51f, 0)),
            Fade("flash", (0, 1), (0.1f, 1), (0.5f, 0)),
            Scale("swirl", (0, 0), (0.5f, 1), (1.2f, 1.15f), (Made + 0.1f, 0)),
            Turn("swirl", (0, 0), (Made + 0.1f, -1300)),
            Call(Made, () =>
            {
                potion.Active = true;
                sounds.Play(CrystalsSound.PotionMade);
                room.BurstStars(potion.Transform.Position);
            }),
            Call(Counted, maker.ShowScrollPanel)));
        return room.Add(effect, at: _plate);
    }

    private static CrystalPotion[] AddPotions(SceneObject shown)
    {
        var lights = shown.Add("lights");
        var potion = shown.Add("potion");
        potion.Transform.Scale = Vector3.One * PotionSize;
        var rays = CrystalsRoom.Art("rays");
        return [.. CrystalPotions.All.Select(one => new CrystalPotion(one.Color,
            potion.Add("Picture",
                new SpriteRenderer { Sprite = Content.Art(FileNames.Of(GameType.Crystals, one.Color)), Order = PotionOrder + 1 }),
            lights.Add("Rays", new SpriteRenderer { Sprite = rays, Color = Color.Parse(one.Light), Order = PotionOrder })))];
    }
}
