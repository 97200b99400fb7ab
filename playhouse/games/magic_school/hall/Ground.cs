using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The hall's floor: a band in which the raccoon and the hall's magic stand farther away or nearer.</summary>
public sealed class Ground : SoleComponent<Ground>
{
    private Collider _collider = null!;

    public Collider Collider => _collider;

    protected override void OnWake()
    {
        Publish();
        _collider = Get<Collider>()!;
        SceneObject.Layer = ObjectLayers.Find(ConstantsMagicSchool.layerGround);
    }
}
