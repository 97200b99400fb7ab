namespace Playhouse.Gameplay;

/// <summary>Puts decals onto something.</summary>
public interface IDecalApplierBehaviour
{
    /// <param name="decal">Asleep, as a <see cref="Template.MakeAsleep"/> brings it: what is seen is a copy.</param>
    void Apply(SceneObject decal);
}
