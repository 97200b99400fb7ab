using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>Cheers at all that she is dressed in, and celebrates a whole outfit. What she wears is missing on the rail.</summary>
internal sealed class Doll : Component
{
    /// <summary>What each slot shows; nothing at first.</summary>
    internal SpriteRenderer[] _worn = [];
    internal readonly List<(int Slot, SpriteRenderer Piece)> _hung = [];

    /// <summary>Raised with each slot that isn't empty, whenever she has put something on.</summary>
    internal readonly SceneEvent<int> _dressed = new();

    public void Admire()
    {
        Cheer();
        Rehang();
        foreach (var (slot, worn) in _worn.Index())
            if (worn.Sprite != null)
                _dressed.Raise(slot);
        if (Array.TrueForAll(_worn, worn => worn.Sprite != null))
            Celebrate();
    }

    /// <summary>What she wears at that point goes back to the rail.</summary>
    public void TakeOff(Vector2 at)
    {
        if (Array.Find(_worn, worn => worn.Sprite != null && worn.WorldBounds.Contains(at)) is not { } touched)
            return;
        touched.Sprite = null;
        Content.Sound("rustle").PlayOnce();
        Rehang();
    }

    public void Cheer() => Get<Animator>()!.Set("cheer");

    /// <summary>Each piece is either on the rail or on her, and flies from one to the other.</summary>
    private void Rehang()
    {
        // What goes back leaves her before something else flies to its place.
        foreach (var (slot, piece) in _hung)
            if (!piece.Enabled && piece.Sprite != _worn[slot].Sprite)
                Fly(piece, from: _worn[slot]);
        foreach (var (slot, piece) in _hung)
            if (piece.Enabled && piece.Sprite == _worn[slot].Sprite)
                Fly(_worn[slot], from: piece);
        foreach (var (slot, piece) in _hung)
            piece.Enabled = piece.Sprite != _worn[slot].Sprite;
    }

    private static void Fly(SpriteRenderer piece, SpriteRenderer from) => piece.SceneObject.GetAbove<FliesIn>()!.From(from.Transform);

    private void Celebrate()
    {
        SceneObject.Parent!.BurstStars(Transform.Position + (0, 2.5f, 0));
        Content.Sound("right").PlayOnce();
    }
}
