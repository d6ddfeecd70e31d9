using Arena.Content.Levels;
using Arena.Content.Tests.Skills;
using Arena.Content.Units;
using Arena.Engine.Interface;
using Arena.Game.Combat.Messages;
using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Presentation;
using Arena.Game.Levels.Enemies;
using Arena.Game.UI.Binding.Windows;
using Arena.Game.Units.Signals;

namespace Arena.Content.Tests.Interface;

public class BattleWindowTests
{
    private readonly ScreenBattle _battle = new();

    [Fact]
    public void The_mouse_alone_runs_strikes_and_pauses()
    {
        var started = new List<string>();
        _battle.Hero.Events.Subscribe<SkillStartSignal>(signal => started.Add(signal.Skill.Family));
        var start = _battle.Hero.Body.Position;
        _battle.Press("Popups/InputPopup/joystick", aside: new(0, 60));
        _battle.Step(0.5f);
        _battle.LetGo();
        Assert.True((_battle.Hero.Body.Position - start).Length() > 1);

        _battle.Click("Popups/InputPopup/Attack");
        Assert.Equal([SkillFamilies.Attack], started);
        Assert.Equal(ButtonState.None, _battle.Game.Container.Resolve<IInputManager>().States.GetActionState(SkillFamilies.Attack).State);

        _battle.Click("Screens/BattleScreen/pauseBtn");
        var time = _battle.World.Clock.Time;
        _battle.Step(1);
        Assert.Equal(time, _battle.World.Clock.Time);
        _battle.Click("Popups/PausePopup/panel/backButton");
        _battle.Step(0.5f);
        Assert.True(_battle.World.Clock.Time > time);
        Assert.Empty(_battle.Log.Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_who_goes_on_fighting_loses_the_cursor_again(bool leaves)
    {
        var battle = new ScreenBattle(inputType: InputType.KEYBOARD);
        var device = battle.World.Input.Device;
        var windows = battle.Game.Container.Resolve<IWindowProvider>();
        Assert.True(device.IsCursorLocked);
        windows.GetScreen<BattleScreenViewModel>().OpenPause.Execute();
        Assert.False(device.IsCursorLocked);

        var pause = windows.GetPopup<PauseViewModel>(asSingle: true);
        (leaves ? pause.BackToLobby : pause.Back).Execute();
        Assert.Equal((!leaves, false), (device.IsCursorLocked, battle.World.Clock.IsPaused));
    }

    [Fact]
    public void Enemies_stop_when_the_player_leaves_through_the_pause()
    {
        var enemies = _battle.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy;
        while (enemies.Count == 0) _battle.Step(0.1f);
        var enemy = enemies[0].Unit;
        _battle.Click("Screens/BattleScreen/pauseBtn");
        _battle.Click("Popups/PausePopup/panel/lobbyButton");
        Assert.False(enemy.IsActive);
    }

    [Fact]
    public void Numbers_about_one_fighter_cover_neither_each_other_nor_his_face()
    {
        var (hero, game) = (_battle.Hero, _battle.Game.Container);
        while (game.Resolve<IActiveEnemyProvider>().ActiveEnemy.Count == 0) _battle.Step(0.1f);
        var enemy = game.Resolve<IActiveEnemyProvider>().ActiveEnemy[0].Unit;
        for (var i = 0; i < 5; i++) game.Resolve<ICombatMessagesReceiver>().BuildMessage(enemy, hero, CombatMessageType.Damage, 20);
        _battle.Step(0.4f);

        var labels = new List<CombatMessageView>();
        _battle.World.Objects.FindAll(labels);
        var face = UiUtility.WorldToUISpace(
            _battle.World.Interface.Canvases[0], hero.Animator.GetBone(Bone.Head).Position, _battle.World.Drawing.MainCamera);
        Vector2[] places = [face.AsVector2(), .. labels.Select(label => label.Transform.Position.AsVector2())];
        Assert.Equal(6, places.Length);
        for (var i = 0; i < places.Length; i++)
            for (var other = 0; other < i; other++)
                Assert.True(Vector2.Distance(places[i], places[other]) > 40, string.Join(" ", places));
    }

    [Fact]
    public void Bars_stay_with_their_enemies_while_the_view_turns_in_a_slow_picture()
    {
        while (_battle.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy.Count == 0) _battle.Step(0.1f);
        var (bars, farthest) = (new List<EnemyHealthView>(), 0f);
        _battle.World.Objects.FindAll(bars);
        var pad = _battle.Find("Popups/InputPopup/rotationJoystick").Require<RotationJoystick>();
        for (var frame = 0; frame < 15; frame++)
        {
            var before = PlaceOf(bars[0]);
            pad.InputRotation = new(4, 0);
            _battle.World.Loop.Step(1 / 15f);
            farthest = Math.Max(farthest, Vector2.Distance(before, PlaceOf(bars[0])));
            Assert.All(bars, bar => Assert.Equal(0, Vector2.Distance(PlaceOf(bar), bar.Transform.Position.AsVector2()), 1f));
        }

        Assert.True(farthest > 200, $"The view has hardly turned: {farthest}");

        Vector2 PlaceOf(EnemyHealthView bar) => UiUtility.WorldToUISpace(
            _battle.World.Interface.Canvases[0], bar.ViewModel!.EnemyHeadPosition.Value + bar.HeadOffset,
            _battle.World.Drawing.MainCamera).AsVector2();
    }

    [Fact]
    public void Buttons_that_can_rarely_be_used_light_up_only_then()
    {
        var ultimate = new SkillInputViewModel();
        (ultimate.Action.Value, ultimate.IsVisible.Value) = (SkillFamilies.Ultimate, true);
        _battle.Game.Container.Resolve<IWindowProvider>().GetPopup<InputPopupViewModel>(asSingle: true).Skills.Add(ultimate);
        Assert.Equal((false, false), (IsLit(SkillFamilies.Ultimate), IsLit(SkillFamilies.Interaction)));

        ultimate.IsActive.Value = true;
        _battle.Hero.Weapons.EquipWeapon(WeaponPresets.Droppable[0]);
        Assert.Equal((true, true), (IsLit(SkillFamilies.Ultimate), IsLit(SkillFamilies.Interaction)));

        var dropped = _battle.Hero.Weapons.DropCurrentWeapon(destroy: false, force: default)!;
        Assert.True(IsLit(SkillFamilies.Interaction));
        dropped.Object.Destroy();
        Assert.False(IsLit(SkillFamilies.Interaction));

        bool IsLit(string button)
        {
            _battle.Step(0.1f);
            return _battle.IsShown($"Popups/InputPopup/{button}/ready");
        }
    }

    [Fact]
    public void A_combo_ends_when_the_hero_is_hit()
    {
        var fight = _battle.Game.Container.Resolve<IComboMeterInfoProvider>();
        var meter = _battle.Find("Popups/ComboMeterPopup").Require<ComboMeterPopupView>().ComboMeterView;
        for (var hit = 0; hit < 3; hit++) fight.OnEnemyHit();
        Assert.Equal("3", meter.HitCountText.Text);

        fight.OnPlayerDamageReceived();
        Assert.Equal("", meter.HitCountText.Text);
    }

    [Fact]
    public void A_blow_that_kills_writes_its_number_once()
    {
        while (_battle.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy.Count == 0) _battle.Step(0.1f);
        var enemy = _battle.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy[0].Unit;
        enemy.TakeHit(Hits.Light("jab", 500));
        _battle.Step(0.1f);

        var labels = new List<CombatMessageView>();
        _battle.World.Objects.FindAll(labels);
        Assert.Equal("500", Assert.Single(labels).Label?.Text);
    }

    [Fact]
    public void The_bar_over_an_enemy_falls_with_his_health_and_goes_with_him()
    {
        var enemies = _battle.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy;
        while (enemies.Count == 0) _battle.Step(0.1f);
        var enemy = enemies[0].Unit;
        enemy.State.SpendHealth(enemy.State.HealthLimit.Value / 2);
        _battle.Step(0.1f);
        Assert.Contains(enemy.Health.Normalize, Bars().Select(bar => bar.HealthView.Bar.FillAmount));

        enemy.TakeHit(Hits.Light("jab", 500));
        _battle.Step(4);
        Assert.Equal(enemies.Count, Bars().Count);

        List<EnemyHealthView> Bars()
        {
            var bars = new List<EnemyHealthView>();
            _battle.World.Objects.FindAll(bars);
            return bars;
        }
    }

    [Fact]
    public void The_screen_tells_the_level_how_much_of_it_is_done_and_what_the_hero_can_do()
    {
        var enemies = _battle.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy;
        while (enemies.Count == 0) _battle.Step(0.1f);
        enemies[0].Unit.TakeHit(Hits.Light("jab", 500));
        _battle.Hero.State.ReceiveAttackPower(50);
        _battle.Step(1);

        var screen = _battle.Find("Screens/BattleScreen").Require<BattleScreenView>();
        Assert.Equal("1", screen.LevelLabel.Text);
        Assert.InRange(screen.ProgressBar.FillAmount, 0.05f, 0.5f);
        Assert.Equal(0.5f, screen.PlayerView.Powerblocks.Average(block => block.FillAmount), 0.01f);
        var buttons = _battle.Find("Popups/InputPopup").Require<InputPopupView>().PreparedButtons.Select(prepared => prepared.Button);
        Assert.Distinct(buttons.Where(button => button.Object.IsActive).Select(button => button.IconPanel.Backrgound?.Sprite));
    }

    [Fact]
    public void A_block_of_power_is_full_as_soon_as_an_ultimate_can_be_paid()
    {
        var price = CombatTuning.PlayerPower().AttackPowerForUltimate;
        var blocks = _battle.Find("Screens/BattleScreen").Require<BattleScreenView>().PlayerView.Powerblocks;
        _battle.Hero.State.InitAttackPower(price - 1);
        var full = blocks.Count(block => block.FillAmount == 1);
        _battle.Hero.State.InitAttackPower(price);
        Assert.Equal(full + 1, blocks.Count(block => block.FillAmount == 1));
    }

    [Fact]
    public void Power_shows_from_the_first_fight_in_which_it_can_be_spent()
    {
        const string bar = "Screens/BattleScreen/playerView/powerblocks";
        Assert.False(_battle.IsShown(bar));

        var windows = _battle.Game.Container.Resolve<IWindowProvider>();
        windows.GetPopup<PauseViewModel>(asSingle: true).BackToLobby.Execute();
        while (!_battle.IsShown("Screens/MainScreen")) _battle.Step(0.1f);
        _battle.Game.SkipTo(level: 1, allSkills: true);
        windows.GetScreen<MainScreenViewModel>().PlayCampaign.Execute();
        while (!_battle.IsShown("Screens/BattleScreen")) _battle.Step(0.1f);

        Assert.True(_battle.IsShown(bar));
    }

    [Fact]
    public void A_boss_has_his_sign_and_whoever_is_about_to_strike_his_warning()
    {
        var battle = new ScreenBattle(level: Enumerable.Range(1, 100).First(LevelOrder.HasBoss));
        Assert.True(battle.Find("Screens/BattleScreen").Require<BattleScreenView>().BossSign.IsActive);
        Assert.False(_battle.Find("Screens/BattleScreen").Require<BattleScreenView>().BossSign.IsActive);

        var bars = new List<EnemyHealthView>();
        for (var wait = 0; wait < 200 && bars.TrueForAll(bar => bar.AttackIcon is not { IsActive: true }); wait++)
        {
            _battle.Step(0.1f);
            bars.Clear();
            _battle.World.Objects.FindAll(bars);
        }

        var enemies = _battle.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy;
        Assert.Equal(enemies.Count(enemy => enemy.Bot!.HasToken.Value), bars.Count(bar => bar.AttackIcon!.IsActive));
        Assert.Contains(bars, bar => bar.AttackIcon!.IsActive);
    }

    [Fact]
    public void A_first_aid_case_heals()
    {
        var hero = _battle.Hero;
        hero.State.SpendHealth(hero.State.HealthLimit.Value / 2);
        var health = hero.State.Health.Value;
        var aid = HealthPickups.FirstAid.Build(_battle.World);
        aid.Transform.Position = hero.Body.Position;
        aid.SetActive(true);
        _battle.Step(0.1f);
        Assert.True(hero.State.Health.Value > health);
    }

    [Fact]
    public void Health_is_still_right_after_a_pause()
    {
        var hero = _battle.Hero;
        hero.State.SpendHealth(hero.State.HealthLimit.Value / 2);
        var health = hero.Health.Normalize;
        var bar = _battle.Find("Screens/BattleScreen/playerView").Require<PlayerHealthBarView>().HealthBar;
        Assert.Equal(health, bar.Bar.FillAmount);

        _battle.Click("Screens/BattleScreen/pauseBtn");
        _battle.Click("Popups/PausePopup/panel/backButton");
        Assert.Equal((health, health), (bar.Bar.FillAmount, bar.HealthBarImpact.FillAmount));
    }

    [Fact]
    public void A_finger_that_leaves_its_button_in_a_pause_starts_nothing()
    {
        var windows = _battle.Game.Container.Resolve<IWindowProvider>();
        var heard = new List<ButtonState>();
        _battle.Game.Container.Resolve<IInputManager>().States.GetActionState(Controls.Gadget).OnSetState += (_, state) => heard.Add(state);
        _battle.Press($"Popups/InputPopup/{Controls.Gadget}");
        windows.GetScreen<BattleScreenViewModel>().OpenPause.Execute();
        _battle.Step(0.1f);
        _battle.LetGo();
        windows.GetPopup<PauseViewModel>(asSingle: true).Back.Execute();
        _battle.Step(0.1f);
        Assert.Equal([ButtonState.PRESS, ButtonState.None], heard);
    }

    [Fact]
    public void Whoever_heals_sees_no_wound()
    {
        var rims = new[] { "blinkBG", "healBG" }.Select(name => _battle.Find($"Screens/BattleScreen/{name}").Require<Image>()).ToList();
        _battle.Hero.State.SpendHealth(_battle.Hero.State.HealthLimit.Value / 2);
        Assert.Equal([true, false], rims.Select(rim => rim.IsEnabled));
        _battle.Step(1);

        _battle.Hero.State.ReceiveHealth(5);
        Assert.Equal([false, true], rims.Select(rim => rim.IsEnabled));
        _battle.Step(0.25f);
        Assert.InRange(rims[1].Color.A, 0.1f, 0.5f);
        Assert.True(rims[1].Color.G > rims[1].Color.R);
    }

    [Fact]
    public void A_battle_begins_without_the_flash_of_a_wound_from_the_last_one()
    {
        var screen = _battle.Game.Container.Resolve<IWindowProvider>().GetScreen<BattleScreenViewModel>();
        var flash = _battle.Find("Screens/BattleScreen/blinkBG").Require<Image>();
        _battle.Hero.State.SpendHealth(_battle.Hero.State.HealthLimit.Value / 2);
        Assert.True(flash.IsEnabled);
        _battle.Step(1);

        screen.Hide.Execute(null);
        _battle.Hero.State.ReceiveHealth(_battle.Hero.State.HealthLimit.Value);
        screen.TryShow.Execute(null);
        Assert.False(flash.IsEnabled);
    }

    [Fact]
    public void Escape_opens_the_pause_and_closes_one_window_after_the_other()
    {
        var battle = new ScreenBattle(inputType: InputType.KEYBOARD);
        Assert.True(battle.IsShown("Screens/BattleScreen/pauseBtn/key"));
        Assert.Equal("paused, running, paused", string.Join(", ", Enumerable.Range(0, 3).Select(_ => PressEscape())));
        var windows = battle.Game.Container.Resolve<IWindowProvider>();
        windows.GetPopup<PauseViewModel>(asSingle: true).OpenSettings.Execute();
        windows.GetPopup<SettingsPopupViewModel>(asSingle: true).ShowCameraSettings.Execute();
        foreach (var next in new[] { "SettingsPopup", "PausePopup" })
        {
            Assert.Equal("paused", PressEscape());
            Assert.True(battle.IsShown($"Popups/{next}"));
        }

        Assert.Equal("running", PressEscape());

        string PressEscape()
        {
            battle.Tap(Key.Escape);
            return battle.World.Clock.IsPaused ? "paused" : "running";
        }
    }

    [Fact]
    public void A_blow_too_many_after_a_defeat_starts_no_advertisement()
    {
        const string getUp = "Popups/RespawnPopup/panel/watchAdButton";
        SkillTrial.Kill(_battle.Hero);
        while (!_battle.IsShown(getUp)) _battle.Step(0.1f);
        _battle.Step(0.5f);
        _battle.Click(getUp);
        Assert.False(_battle.World.Input.IsKeyboardBlocked);

        _battle.Step(0.5f);
        _battle.Click(getUp);
        Assert.True(_battle.World.Input.IsKeyboardBlocked);
    }

    [Fact]
    public void A_higher_camera_speed_turns_the_view_further()
    {
        var battle = new ScreenBattle(inputType: InputType.KEYBOARD);
        var slow = Turn(speed: 0);
        Assert.InRange(slow, 5, 60);
        Assert.InRange(Turn(speed: 1), slow * 1.5f, slow * 2.5f);

        float Turn(float speed)
        {
            battle.Tap(Key.Escape);
            battle.Game.Container.Resolve<IWindowProvider>().GetPopup<PauseViewModel>(asSingle: true).OpenSettings.Execute();
            var settings = battle.Find("Popups/SettingsPopup").Require<SettingsPopupView>();
            settings.CameraSpeed.Slider.Value = speed;
            settings.BackBtn.Click();
            battle.Tap(Key.Escape);
            var view = battle.World.Drawing.MainCamera!.Transform;
            var before = Angles.BearingOf(view.Forward);
            battle.Look(new(20, 0), seconds: 0.2f);
            return Angles.Difference(before, Angles.BearingOf(view.Forward));
        }
    }

    [Fact]
    public void A_button_that_is_held_when_the_level_ends_is_free_in_the_next_one()
    {
        var attack = _battle.Game.Container.Resolve<IInputManager>().States.GetActionState(SkillFamilies.Attack);
        _battle.Press("Popups/InputPopup/Attack");
        _battle.Step(0.5f);
        Assert.Equal(ButtonState.HOLD, attack.State);
        _battle.Game.Container.Resolve<IWindowProvider>().GetPopup<InputPopupViewModel>(asSingle: true).Hide.Execute(null);
        Assert.Equal(ButtonState.None, attack.State);
    }
}
