namespace Playhouse.Tests.Core;

/// <summary>Needs no pack, so it is there with the next frame.</summary>
internal class EmptyScene : SceneDefinition
{
    protected override IReadOnlyList<string> Packs => [];

    protected override void Build(SceneObject root) { }
}
