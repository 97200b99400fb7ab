using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>Is glad of what she is dressed in, and feasts a whole outfit. What she wears is missing on the rail.</summary>
internal sealed class Doll : Component
{
    /// <summary>What each slot shows; nothing at first.</summary>
    internal SpriteRenderer[] _worn = [];
    internal readonly List<(int Slot, SpriteRenderer Piece)> _hung = [];
    /// <summary>With each slot that isn't empty.</summary>
    internal readonly SceneEvent<int> _dressed = new();

    public void Admire()
    {
        Cheer();
        foreach (var (slot, piece) in _hung)
            piece.Enabled = piece.Sprite != _worn[slot].Sprite;
        foreach (var (slot, worn) in _worn.Index())
            if (worn.Sprite != null)
                _dressed.Raise(slot);
        if (Array.TrueForAll(_worn, worn => worn.Sprite != null))
            Feast();
    }

    public void Cheer() => Get<Animator>()!.Set("cheer");

    private void Feast()
    {
        SceneObject.Parent!.BurstStars(Transform.Position + (0, 2.5f, 0));
        Content.Sound("right").PlayOnce();
    }
}
