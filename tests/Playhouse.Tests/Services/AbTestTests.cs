/*
 * Checks which variant of an A/B test the app takes, keeps or gives up, and how scenes follow it.
 * A small local server plays the service that lists the available groups and those of the device.
 * Each test starts a run with its own test properties through Start, then Ask sets the server's
 * answer, starts the request and plays frames until the decision is signalled. The outcome is read
 * from PrefsAbTest, or from what the scene's objects did.
 */
using System.Text;
using Playhouse.Services;

namespace Playhouse.Tests.Services;

/// <summary>An app that takes part in the tests "hat" and "hat2".</summary>
public sealed class AbTestTests : IDisposable
{
    /// <summary>
    /// What PrefsAbTest gives as the variant of a test that the app doesn't take part in.
    /// </summary>
    private const string NotTaken = "isNotActive";

    private readonly AbTestProperty _hat = new() { AbTestName = "hat", AbTestVariants = ["hat_a", "hat_b"] };
    private readonly SmallServer _server;
    /// <summary>
    /// Volatile, as the server's handler may read it on another thread than the test that sets it.
    /// </summary>
    private volatile string _answer = "";

    /// <summary>
    /// Other addresses get 204, which lets the connectivity check succeed on the same server. An
    /// empty answer writes no bytes, like a service that has nothing to say.
    /// </summary>
    public AbTestTests() => _server = new SmallServer(context =>
    {
        if (context.Request.RawUrl == "/api/device_groups")
            context.Response.OutputStream.Write(Encoding.UTF8.GetBytes(_answer));
        else
            context.Response.StatusCode = 204;
    });

    public void Dispose() => _server.Dispose();

    /// <summary>
    /// A test runs if both its own name and one of its variants are available, so "hat_a" alone or
    /// "hat" alone gives nothing. The service's choice counts if it is an available variant of this
    /// very test: with hat_b chosen but just hat_a available, hat_a is taken, and hat2_b says
    /// nothing about hat.
    /// </summary>
    [Theory]
    [InlineData("hat hat_a", "", false, "hat_a_android")]
    [InlineData("hat hat_a hat_b", "hat_b", false, "hat_b_android")]
    [InlineData("hat hat_a", "hat_b", false, "hat_a_android")]
    [InlineData("hat hat_a hat2 hat2_b", "hat2_b", false, "hat_a_android")]
    [InlineData("hat hat_a", "hat_a", true, NotTaken)]
    [InlineData("hat_a", "", false, NotTaken)]
    [InlineData("hat", "", false, NotTaken)]
    public void A_new_user_takes_what_the_service_chose_or_any_variant_of_a_test_that_runs(
        string available, string own, bool isOldUser, string variant)
    {
        using var run = Start(_hat, new() { AbTestName = "hat2" });
        Playhouse.Core.UserPreferences.IsOldUser = isOldUser;
        Ask(run, available, own);
        Assert.Equal((variant, variant != NotTaken), (PrefsAbTest.GetAbTestVariant("hat"), PrefsAbTest.AbTestIsActive("hat")));
    }

    /// <summary>
    /// The groups "other" show that hat is gone, so a mutable test ends. No answer at all proves
    /// nothing, so the variant stays.
    /// </summary>
    [Theory]
    [InlineData(true, "hat hat_b", "hat_b_android")]
    [InlineData(true, "other", NotTaken)]
    [InlineData(true, "", "hat_a_android")]
    [InlineData(false, "hat hat_b", "hat_a_android")]
    public void A_variant_stays_unless_its_test_may_change_and_it_is_surely_gone(bool isMutable, string available, string variant)
    {
        using var run = Start(new AbTestProperty { AbTestName = "hat", IsMutable = isMutable });
        // Puts the user into hat_a before the service is asked, as if an earlier run had chosen
        // it.
        PrefsAbTest.SetAbTestActive("hat");
        PrefsAbTest.SetAbTestVariant("hat", "hat_a_android");
        Ask(run, available);
        Assert.Equal(variant, PrefsAbTest.GetAbTestVariant("hat"));
        // The old variant stays listed beside the new one; Distinct leaves a single entry where
        // nothing changed.
        Assert.Equal(new[] { "hat_a_android", variant }.Distinct(), PrefsAbTest.UsingAbTests);
    }

    [Fact]
    public void A_test_may_depend_on_a_variant_of_another()
    {
        // The last number is a mask of hat's variants: 0b10 asks for hat_b, the second, and 0b01
        // for hat_a. With hat_b taken, scarf gets its variant and shoes doesn't, although both are
        // available.
        using var run = Start(_hat,
            new() { AbTestName = "scarf", DependentProperty = new(true, 0, 0b10) },
            new() { AbTestName = "shoes", DependentProperty = new(true, 0, 0b01) });
        Ask(run, "hat hat_b scarf scarf_a shoes shoes_a");
        Assert.Equal(("scarf_a_android", NotTaken), (PrefsAbTest.GetAbTestVariant("scarf"), PrefsAbTest.GetAbTestVariant("shoes")));
    }

    [Fact]
    public void A_scene_becomes_what_the_variant_asks_for_as_soon_as_it_is_known()
    {
        using var run = Start(_hat);
        List<string> looks = [];
        run.Host.Root.Add("At once", Invoker(waits: false));
        run.Host.Root.Add("Patient", Invoker(waits: true));
        var label = new Label();
        var demo = run.Host.Root.Add("Demo", label, new AbTestDemo { _abTestName = "hat", _variantText = label }).Get<AbTestDemo>()!;
        run.Host.Frame();
        // Before the answer, the invoker that doesn't wait falls back to its default, index 1 of
        // its variants. The patient one has done nothing yet.
        Assert.Equal(["default"], looks);

        Ask(run, "hat hat_b");
        // A single "b" is added, so just one of the two invokers acts on the answer.
        Assert.Equal(["default", "b"], looks);
        Assert.Equal("hat_b_android", label.Text);
        demo.SetAbTestVariant(new Label { Text = "hat_a_android" });
        Assert.Equal("hat_a_android", label.Text);

        // Both invokers write to the same list, which therefore shows the order of their calls.
        // The default listens for hat_c, which isn't a variant of hat.
        AbTestVariantInvoker Invoker(bool waits)
        {
            var (standard, b) = (new AbTestVariant { AbTestVariantName = "hat_c" }, new AbTestVariant { AbTestVariantName = "hat_b" });
            standard.OnRightAbTestVariant.Add(() => looks.Add("default"));
            b.OnRightAbTestVariant.Add(() => looks.Add("b"));
            return new()
            {
                Configuration = new() { AbTests = [_hat] },
                Variants = [b, standard],
                IdDefaultVariant = 1,
                InitBySelf = true,
                WaitInitAbTest = waits,
            };
        }
    }

    private AnalyticsRun Start(params AbTestProperty[] tests) =>
        new(_server.Address, () => Configurations.Register(nameof(AbTestConfiguration), () => new AbTestConfiguration { AbTests = tests }));

    /// <param name="available">Without their platform; none for a service that doesn't answer.</param>
    private void Ask(AnalyticsRun run, string available, string own = "")
    {
        // The null among the available groups must be skipped. "hat hat_b" becomes null,
        // "hat_android", "hat_b_android".
        _answer = available == "" ? "" : $$"""
            {"Result": {"available_groups": [null, {{Groups(available)}}], "device_groups": [{{Groups(own)}}] } }
            """;
        AppSettings.Set("connectivity-check", _server.Address);
        var isDecided = false;
        // The listener is added before the request starts, so the decision can't be missed.
        Signals.Get<AbTestInitializedSignal>().AddListener(() => isDecided = true);
        Signals.Get<InitAbTestSignal>().Dispatch();
        SmallServer.PlayUntil(run.Host, () => isDecided);
    }

    /// <summary>
    /// Empty names are dropped, so "" gives an empty list and not a group called "_android".
    /// </summary>
    private static string Groups(string names) =>
        string.Join(',', names.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(name => $"\"{name}_android\""));
}
