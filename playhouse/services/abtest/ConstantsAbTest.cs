namespace Playhouse.Services;

/// <summary>The names by which the service knows groups, and under which variants are stored.</summary>
public static class ConstantsAbTest
{
    /// <summary>The variant of a test that the device has not taken.</summary>
    public const string IsNotActive = "isNotActive";

    private const string Prefix = "ABTest_";
    private const string InitPostfix = "_isInit";

    /// <summary>The service knows phones only, and a desktop counts as one of these.</summary>
    private const string Platform = "_android";

    public static string GetPostfix(string name) => name + Platform;

    public static string GetABTestName(string test) => Prefix + GetPostfix(test);

    public static string ABTestIsInit(string test) => GetABTestName(test) + InitPostfix;
}
