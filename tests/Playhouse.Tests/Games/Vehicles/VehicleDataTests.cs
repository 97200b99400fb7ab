/*
 * Checks the holder that carries a chosen vehicle between the selection scene, the race scene and
 * the menu. The constructor starts an app, registers the scenes Hill and Slope and the templates
 * for two sleds, and loads Hill, whose setup adds a SledData. Choose asks the holder for a vehicle
 * and gives it time to arrive; signals or scene loads then move the game on. SledData and KiteData
 * differ in their scenes, which shows whose answer a signal gets.
 */
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using Playhouse.Tests.Shell;

namespace Playhouse.Tests.Games.Vehicles;

public sealed class VehicleDataTests : IDisposable
{
    private readonly RunningApp _app = new();

    public VehicleDataTests()
    {
        _app.Start("Room A");
        // The setup runs at each load of Hill, so coming back from the race brings a second
        // holder, which has to give way to the first.
        _app.Register("Hill", root => root.Add("Holder", new SledData()));
        _app.Register("Slope");
        foreach (var sled in (string[])["Red", "Blue"])
            Templates.Register(sled, () => new SceneObject(sled));
        GlobalSceneManager.Instance.LoadScene("Hill");
        _app.Play(1);
    }

    private static SledData Holder => SledData.instance!;

    public void Dispose() => _app.Dispose();

    [Fact]
    public void One_holder_keeps_one_vehicle_on_all_its_ways()
    {
        var first = Holder;
        Choose("Red");
        var red = Holder.Sled!;
        Choose("Blue");
        // Choosing again destroys the former vehicle, so the holder does not pile up permanent
        // objects.
        Assert.Equal((false, "Blue(copy)"), (red.Alive() != null, Holder.Sled!.Name));

        Signals.Get<RaceSceneLoadSignal>().Dispatch();
        _app.Play(1);
        Assert.Equal("Slope", Scenes.Active.Name);
        Signals.Get<SelectionSceneLoadSignal>().Dispatch();
        _app.Play(1);
        Assert.Equal(("Hill", first, "Blue(copy)"), (Scenes.Active.Name, Holder, Holder.Sled!.Name));
        Assert.Single(Scenes.FindAll<SledData>());
    }

    [Fact]
    public void Only_the_game_that_is_played_answers_a_signal()
    {
        Choose("Red");
        // The holder added last is the one that is played now. If the sled's holder answered as
        // well, the race would lead to Slope and not to Room B.
        Scenes.Active.Root.Add("Other holder", new KiteData());
        Signals.Get<RaceSceneLoadSignal>().Dispatch();
        _app.Play(1);
        Assert.Equal("Room B", Scenes.Active.Name);
    }

    /// <summary>
    /// Holder and vehicle outlive ordinary scene changes, so the menu has to clear them by either
    /// way of loading. Both static references must be null too, or a later game would find an old
    /// holder.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void In_the_menu_neither_holder_nor_vehicle_is_left(bool withTransition)
    {
        Choose("Red");
        var red = Holder.Sled!;
        if (withTransition)
            GlobalSceneManager.Instance.LoadSceneWithSceneTransition(GlobalSceneManager.Menu);
        else
            GlobalSceneManager.Instance.LoadScene(GlobalSceneManager.Menu);
        _app.PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu);
        _app.Play(0.1f);
        Assert.Equal((null, null, null), (SledData.instance, VehicleHolder.Current, red.Alive()));
    }

    [Fact]
    public void A_vehicle_that_nobody_can_build_is_told_of()
    {
        // No template is registered under this name, so the handle comes back without success and
        // Sled stays null.
        Holder.SetVehicleInMemoryAddress("Green");
        _app.Play(0.2f);
        Assert.Equal((true, null), (Holder.HasFailed, Holder.Sled));
    }

    private void Choose(string sled)
    {
        Holder.SetVehicleInMemoryAddress(Templates.Find(sled)!, IslandType.PlaneFuture);
        _app.Play(0.2f);
        Assert.Equal(IslandType.PlaneFuture, Holder.IslandType);
    }

    private sealed class SledData : VehicleData<SledData>
    {
        /// <summary>
        /// Alive turns a destroyed object into null, so readers do not get a vehicle that is
        /// already gone.
        /// </summary>
        public SceneObject? Sled { get => field.Alive(); private set; }

        public bool HasFailed { get; private set; }

        protected override string SelectionScene => "Hill";

        protected override string RaceScene => "Slope";

        protected override void OnSetInMemoryCompleted(TemplateInstance handle)
        {
            (Sled, HasFailed) = (handle.Result, !handle.Succeeded);
            // Without this the vehicle would be destroyed with the scene in which it was made. The
            // null check covers a failed load, which has no result.
            Sled?.MakePermanent();
        }
    }

    private sealed class KiteData : VehicleData<KiteData>
    {
        protected override string SelectionScene => "Room A";

        protected override string RaceScene => "Room B";
    }
}
