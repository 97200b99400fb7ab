using Playhouse.Shell;
using Stage;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Director.Trials;

/// <summary>The valley of dinosaurs for a child who comes back from both of its books: all eight hatch.</summary>
internal sealed class HatchingTrial : SceneDefinition
{
    protected internal override string Pack => "valley";

    protected internal override IReadOnlyList<string> ArtFolders => ["valley", "shared/particles"];

    protected internal override void Build(SceneObject root)
    {
        var named = UserPreferences.Instance;
        named.IsBrahiozavr = named.IsStegozavr = named.IsIguanodon = named.IsOviraptor = true;
        named.IsVelociraptor = named.IsPleziozavr = named.IsPahicifalozavr = named.IsCompsognat = true;
        new ValleyScene().Build(root);
    }
}
