namespace Playhouse.Services;

/// <summary>The tests that this device has taken, each with its variant.</summary>
public static class PrefsAbTest
{
    private const string CanTakeKey = "needTakeABTest";
    private const string UsingStringKey = "Used_ABTests";
    private const string UsingKey = "Used_ABTests_For_Props";

    /// <summary>Saved only together with a test that is taken.</summary>
    public static bool CanTakeAbTest { get => Store.Get(CanTakeKey, false); set => Store.Set(CanTakeKey, value); }

    /// <summary>All variants that the device ever had.</summary>
    public static string[] UsingAbTests => Store.Get<string[]>(UsingKey, []);

    public static string UsingAbTestsString => Store.Get(UsingStringKey, "");

    private static Prefs.Data Store => Prefs.Load("user-prefs-ab-test");

    public static bool AbTestIsActive(string test) => Store.Get(ConstantsAbTest.ABTestIsInit(test), false);

    /// <summary>Notes that the device takes part in a test from now on, and saves that at once.</summary>
    public static void SetAbTestActive(string test) => Store.Save(ConstantsAbTest.ABTestIsInit(test), true);

    /// <summary>The variant, with its platform as the service calls it; "isNotActive" for a test that was not taken.</summary>
    public static string GetAbTestVariant(string test) => Store.Get(ConstantsAbTest.GetABTestName(test), ConstantsAbTest.IsNotActive);

    /// <summary>Saved at once.</summary>
    public static void SetAbTestVariant(string test, string variant)
    {
        Store.Set(ConstantsAbTest.GetABTestName(test), variant);
        if (!UsingAbTests.Contains(variant))
            Store.Set(UsingKey, UsingAbTests.Append(variant).ToArray());
        Store.Set(UsingStringKey, string.Join(", ", UsingAbTests));
        Store.Save();
    }
}
