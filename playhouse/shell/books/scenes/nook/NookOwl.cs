using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>The librarian, in the last place of the last shelf.</summary>
internal static class NookOwl
{
    /// <summary>Where its feet are, in pixels from the middle of its shelf.</summary>
    private static readonly Vector2 _feet = (510, -197);

    private static readonly Clip _hops = new("hops", 1.5f,
        Clip.Lift(Clip.Whole, (0, 0), (0.12f, 0), (0.35f, 0.42f), (0.55f, 0), (0.65f, 0), (0.85f, 0.26f), (1.02f, 0)),
        Clip.Stretch(Clip.Whole, (0, 1), (0.12f, 0.88f), (0.35f, 1.06f), (0.58f, 0.9f), (0.85f, 1.04f), (1.05f, 0.94f), (1.25f, 1)),
        Clip.Turn("wing-left", Clip.ToAndFro(0.9f, 3, 0, -42, at: 0.1f)),
        Clip.Turn("wing-right", Clip.ToAndFro(0.9f, 3, 0, 42, at: 0.1f)),
        Clip.Show("lids", (0.1f, "happy"), (1.2f, null)));

    private static readonly Clip _wonders = new("wonders", 2,
        Clip.Turn("head", (0, 0), (0.25f, 24), (0.85f, 24), (1.15f, -22), (1.6f, -22), (1.9f, 0)),
        Clip.Show("lids", (0.5f, "shut"), (0.62f, null), (1.35f, "shut"), (1.47f, null)),
        Clip.Turn("wing-right", (1, 0), (1.2f, 30), (1.6f, 26), (1.9f, 0)));

    /// <summary>Looks over to the books, and back to the child.</summary>
    private static readonly Clip _looksRound = new("looks round", 3.6f,
        Clip.Move("face", (0, 0, 0), (0.3f, -0.2f, 0), (1.3f, -0.2f, 0), (1.6f, 0.16f, 0), (2.5f, 0.16f, 0), (2.9f, 0, 0)),
        Clip.Turn("head", (0, 0), (0.3f, 5), (1.3f, 5), (1.6f, -5), (2.5f, -5), (2.9f, 0)),
        Clip.Show("lids", (0.12f, "shut"), (0.25f, null), (1.42f, "shut"), (1.55f, null), (3.1f, "shut"), (3.23f, null)));

    public static SceneObject Make()
    {
        var place = new SceneObject("Owl place", LayoutRect.At(Alignment.Center));
        place.Add(Content.Figure("nook-owl", Screen.PixelsPerUnit), at: _feet)
            .WithTouchReaction(_looksRound, (_hops, "nook-owl-hop"), (_wonders, "nook-owl"));
        return place;
    }
}
