namespace Stage.Tests;

public sealed class ConfigurationTests
{
    [Fact]
    public void All_share_one_configuration_whose_changes_last_for_the_run()
    {
        for (var run = 0; run < 2; run++)
        {
            using var host = new TestHost();
            Configurations.Register("boats/Harbour", () => new Harbour());

            Configurations.Get<Harbour>("boats/Harbour")!.Boats++;

            var harbour = Configurations.Get<Harbour>("boats/Harbour")!;
            Assert.Equal((4, "Harbour"), (harbour.Boats, harbour.Name));
            Assert.Null(Configurations.Get<Harbour>("boats/Lighthouse"));
            Assert.Equal("No Harbour is registered as \"boats/Lighthouse\"", Assert.Single(host.Errors));
        }
    }

    private sealed class Harbour : Configuration
    {
        public int Boats { get; set; }

        protected internal override void OnLoad() => Boats += 3;
    }
}
