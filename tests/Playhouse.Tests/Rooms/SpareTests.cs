/*
 * Searches the app's compiled code for types outside the spare folders that still use one inside.
 * The debug symbols tell the source file of each type, which sorts the types into two groups. Then
 * the instructions of the one group are searched for references to the other.
 */
using Mono.Cecil;
using Mono.Cecil.Cil;

namespace Playhouse.Tests.Rooms;

public sealed class SpareTests
{
    [Fact]
    public void What_a_scene_uses_has_moved_out_of_the_spare_folder()
    {
        using var module = ModuleDefinition.ReadModule(typeof(App).Assembly.Location, new ReaderParameters { ReadSymbols = true });
        // Without code of its own, a type doesn't tell its file.
        var types = module.GetTypes().Where(type => FileOf(type) != null).ToLookup(type => FileOf(type)!.Contains("/spare/"));
        var spare = types[true].Select(type => type.FullName).ToHashSet();
        var faults =
            from type in types[false]
            from method in type.Methods
            where method.HasBody
            from instruction in method.Body.Instructions
            from used in UsedBy(instruction)
            where spare.Contains(used.GetElementType().FullName)
            select $"{type.FullName} uses {used.Name}: move that out of its room's spare folder";

        // With no spare types found, the next check would pass without having compared anything.
        Assert.NotEmpty(spare);
        Assert.Empty(faults.Distinct());
    }

    /// <summary>Counted from the app's own folder, as a clone may lie anywhere.</summary>
    private static string? FileOf(TypeDefinition type) =>
        type.Methods.Concat(type.NestedTypes.SelectMany(nested => nested.Methods))
            .SelectMany(method => method.DebugInformation.SequencePoints)
            .FirstOrDefault()?.Document.Url.Replace('\\', '/').Split("/playhouse/")[^1];

    /// <summary>
    /// The first two kinds are member references as well, so they must come before the general
    /// case. A call of Make&lt;Bear&gt;() has to give Bear besides the type that declares Make.
    /// </summary>
    private static IEnumerable<TypeReference> UsedBy(Instruction instruction) => instruction.Operand switch
    {
        GenericInstanceMethod method => [method.DeclaringType, .. method.GenericArguments],
        TypeReference type => [type],
        MemberReference member => [member.DeclaringType],
        _ => [],
    };
}
