using Playhouse.Games.MagicSchool;
using ClothName = Playhouse.Games.Dressing.ClothName;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class CostumeColorsTests
{
    /// <summary>The dressing game has the wardrobe's too.</summary>
    public static TheoryData<string> Costumes =>
        [.. Enum.GetNames<ClothName>().Where(name => name.StartsWith("BodyCostume", StringComparison.Ordinal))];

    [Theory]
    [MemberData(nameof(Costumes))]
    public void Each_costume_has_colors_for_the_limbs(string costume) => Assert.NotEqual(default, CostumeColors.Of(costume));
}
