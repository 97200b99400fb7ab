namespace Playhouse.Gameplay;

/// <summary>Hands each decal to the first applier that shares a number with it, if there is one.</summary>
public class DecalApplierHub : Component, IDecalApplierBehaviour
{
    internal List<DecalsAppliers> _decalsAppliers = [];

    public virtual void Apply(SceneObject decal)
    {
        if (decal.Get<IObjectIdentifier>() is not { } id)
            return;
        var match = _decalsAppliers.Find(applier => applier.Identifier.Identifiers.Intersect(id.Identifiers).Any());
        match.ApplierBehaviour.Alive()?.Apply(decal);
    }
}
