using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>A mole that watches the child play, cheers for a made potion and laughs with a spoiled one.</summary>
internal sealed class CaveMole : Component
{
    private static readonly Vector2 _place = (8.1f, -1.35f);

    /// <summary>The helmet slips over its eyes.</summary>
    private static readonly Clip _startle = new("startle", 1.9f,
        Clip.Scale("mole", (0, 1), (0.1f, 1.1f, 0.72f), (0.3f, 0.95f, 1.08f), (0.5f, 1)),
        Clip.Lift("mole", (0.1f, 0), (0.32f, 0.2f), (0.5f, 0)),
        Clip.Lift("helmet", (0.3f, 0), (0.5f, -0.4f), (1.1f, -0.4f), (1.3f, 0.12f), (1.45f, 0)),
        Clip.Turn("helmet", (0.3f, 0), (0.55f, 7), (0.8f, -7), (1.1f, 5), (1.3f, -4), (1.5f, 0)),
        Clip.Turn("head", (0.5f, 0), (0.7f, 9), (0.95f, -9), (1.2f, 0)),
        Clip.Turn("arm-right", (0.95f, 0), (1.15f, 70), (1.35f, 82), (1.7f, 0)),
        Clip.Show("lids", (0, "shut"), (0.3f, "open"), (1.4f, "shut"), (1.52f, "open")),
        Clip.Show("mouth", (0, "o"), (1.3f, "open"), (1.8f, "smile")));

    private static readonly Clip _blink = new("blink", 1.8f,
        Clip.Show("lids", (0, "shut"), (0.13f, "open")),
        Clip.Turn("head", (0.2f, 0), (0.5f, 7), (1.2f, 7), (1.6f, 0)),
        Clip.Lift("nose", (0.6f, 0), (0.68f, 0.05f), (0.76f, 0), (0.84f, 0.05f), (0.92f, 0)));

    private static readonly Clip _look = new("look", 1.2f,
        Clip.Lift("mole", (0, 0), (0.2f, 0.16f), (0.9f, 0.16f), (1.2f, 0)),
        Clip.Turn("head", (0, 0), (0.22f, 11), (0.9f, 11), (1.2f, 0)),
        Clip.Move("eyes", (0, 0, 0), (0.15f, -0.06f, -0.03f), (0.9f, -0.06f, -0.03f), (1.1f, 0, 0)),
        Clip.Show("mouth", (0.1f, "open"), (0.9f, "smile")));

    private static readonly Clip _cheer = new("cheer", 3.4f,
        Clip.Lift("mole", [(0, 0), .. Clip.ToAndFro(3, 7, 0, 0.3f, at: 0.2f)]),
        Clip.Turn("arm-left", [(0, 0), .. Clip.ToAndFro(2.8f, 7, -110, -140, at: 0.2f), (3.3f, 0)]),
        Clip.Turn("arm-right", [(0, 0), .. Clip.ToAndFro(2.8f, 7, 110, 140, at: 0.2f), (3.3f, 0)]),
        Clip.Show("mouth", (0.1f, "open"), (3.2f, "smile")),
        Clip.Show("lids", (1.6f, "shut"), (2.6f, "open")));

    private static readonly Clip _laugh = new("laugh", 5.2f,
        Clip.Show("mouth", (0.2f, "o"), (1.8f, "open"), (2.3f, "o"), (4, "open"), (5.1f, "smile")),
        Clip.Turn("head", (0, 0), (0.3f, 10), (3, 10), (3.4f, 0)),
        // After the cork.
        Clip.Lift("eyes", (3.1f, 0), (3.4f, 0.07f), (3.8f, 0.07f), (4.1f, 0)),
        Clip.Lift("mole", Clip.ToAndFro(1, 5, 0, 0.12f, at: 4.1f)),
        Clip.Turn("arm-left", (4, 0), (4.2f, 30), (5, 30), (5.2f, 0)),
        Clip.Turn("arm-right", (4, 0), (4.2f, -30), (5, -30), (5.2f, 0)),
        Clip.Show("lids", (0.8f, "shut"), (0.95f, "open"), (4.1f, "shut"), (5.1f, "open")));

    public static CaveMole AddTo(SceneObject room)
    {
        var mole = room.Add(CrystalsRoom.Figure("mole", size: (3, 3.2f)), at: _place);
        mole.Add(new SortingGroup { Order = 1 });
        mole.WithTouchReaction(_startle, $"{CrystalsRoom.Pack}/mole-hello", _blink);
        return mole.Add(new CaveMole());
    }

    public void Look()
    {
        if (Get<ClipPlayer>() is { IsPlaying: false } player)
            player.Play(_look);
    }

    public void Cheer() => Get<ClipPlayer>()!.Play(_cheer);

    /// <summary>Goes with the clip of the spoiled potion.</summary>
    public void Laugh() => Get<ClipPlayer>()!.Play(_laugh);
}
