namespace Stage.Tests;

/// <summary>Callbacks that switch, move, make, copy and destroy at random, in every hook.</summary>
public sealed class AnyCallbackTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void The_tree_stays_sound_whatever_callbacks_do_to_it(int seed)
    {
        using var host = new TestHost(new HostOptions { Seed = seed });
        var all = new Crowd();
        for (var i = 0; i < 30; i++)
            host.Root.Add($"{i}", new Meddler { _all = all });
        for (var frame = 0; frame < 300; frame++)
        {
            host.Root.Add($"new {frame}", new Meddler { _all = all });
            Chance.Pick(all).SceneObject.Active = true;
            host.Frame();
            foreach (var meddler in all)
                Assert.Equal(meddler is { IsGone: false, Enabled: true } && meddler.SceneObject.ActiveInTree, meddler.IsOn);
        }

        while (host.Root.Transform.Children.Count > 0)
            host.Root.Child(0).DestroyNow();
        Assert.All(all, m => Assert.Equal((false, true), (m.IsOn, m.IsDestroyed)));
        Assert.Empty(host.Errors);
    }

    private sealed class Crowd : List<Meddler>, ICopiedByReference;

    private sealed class Meddler : Component
    {
        internal Crowd _all = null!;

        private bool _isAwake;

        public bool IsOn { get; private set; }
        public bool IsDestroyed { get; private set; }

        protected internal override void OnWake()
        {
            Check(!_isAwake);
            _isAwake = true;
            _all.Add(this);
            Meddle();
        }

        protected internal override void OnEnable()
        {
            Check(_isAwake && !IsOn && !IsDestroyed);
            IsOn = true;
            Meddle();
        }

        protected internal override void OnStart() => Act();

        protected internal override void OnFrame() => Act();

        protected internal override void OnLateFrame() => Act();

        protected internal override void OnDisable()
        {
            Check(IsOn);
            IsOn = false;
            Meddle();
        }

        protected internal override void OnDestroy()
        {
            Check(_isAwake && !IsOn && !IsDestroyed);
            IsDestroyed = true;
            Meddle();
        }

        private void Act()
        {
            Check(IsOn && !IsGone);
            Meddle();
        }

        private void Meddle()
        {
            if (Chance.Range(0, 6) > 0 || _all.Count == 0)
                return;
            var other = Chance.Pick(_all).SceneObject;
            switch (Chance.Range(0, 10))
            {
                case 0: other.Active = !other.Active; break;
                case 1: SceneObject.Active = !SceneObject.Active; break;
                case 2: Chance.Pick(_all).Enabled ^= true; break;
                case 3: other.Destroy(); break;
                case 4 when Chance.Range(0, 4) == 0: other.DestroyNow(); break;
                case 5 when !SceneObject.Transform.IsSelfOrAncestorOf(other.Transform): SceneObject.SetParent(other); break;
                case 6: SceneObject.SetParent(null); break;
                case 7 when _all.Count < 2000: other.Add("New", new Meddler { _all = _all }); break;
                case 8 when _all.Count < 2000: Chance.Pick(_all).SceneObject.Copy(); break;
                case 9 when Chance.Range(0, 3) == 0: Chance.Pick(_all).DestroyComponentNow(); break;
            }
        }

        private static void Check(bool isTrue)
        {
            if (!isTrue)
                throw new InvalidOperationException("a hook came at the wrong time");
        }
    }
}
