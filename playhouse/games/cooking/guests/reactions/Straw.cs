using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>What a guest drinks through, seen only meanwhile. It shows the juice by the material of its jug.</summary>
internal sealed class Straw : Component, IValueSetter<Material>
{
    internal SpriteRenderer _tube = null!;

    protected override void OnWake() => _tube.SceneObject.Active = false;

    public void SetValue(Material value) => _tube.Material = value;

    public void Show() => _tube.SceneObject.Active = true;

    /// <summary>Hides the straw, and lets go of its juice, which goes with its room.</summary>
    public void PutAway()
    {
        if (!_tube.SceneObject.Active)
            return;
        _tube.SceneObject.Active = false;
        _tube.Material = null;
    }
}
