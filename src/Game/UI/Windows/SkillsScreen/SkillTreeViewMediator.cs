/*
 * Rebuilds the skill tree for the selected hero and runs selection and purchase on it.
 * CharacterSelected makes a node model for each skill and has the view draw them; subscriptions to
 * cash and levels then keep the nodes current. A purchase runs from OnTryUnlockSkill, which locks
 * the input and starts the animation, to UpgradeCompleteAction, which unlocks it and obtains the
 * skill; _isBuying is set in between. OnEnable builds the tree before it selects a skill, because
 * selection needs the nodes' views.
 */
using Arena.Common.Metagame.Entities;
using Arena.Game.Foundation.Input;
using Arena.Game.Progress.Roster;
using SkillUpgradeState = Arena.Game.UI.Views.Skills.SkillIconViewModel.SkillUpgradeState;

namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>
/// Keeps the tree and its details in step with the selected hero's skills and the player's cash, and sells skills. A skill is bought
/// only when its unlock animation has ended.
/// </summary>
public sealed class SkillTreeViewMediator(
    InputLocker inputLocker, IViewCharactersProvider charactersProvider, SkillPreviews previews,
    ISkillService skillService, IInventoryService inventoryService, ICharacterUpgradeService upgradeService, IAnalytics analytics)
    : ScreenViewMediator
{
    private const string PurchaseReason = "hero-skill-buy";

    /// <summary>
    /// Tied to the nodes of the present tree and released when it is rebuilt.
    /// </summary>
    private readonly List<IDisposable> _treeSubscriptions = [];
    private readonly List<IDisposable> _whileEnabled = [];
    private bool _isBuying;

    private SkillTreeViewModel Tree => field ??= WindowModelsFactory.Build<SkillsScreenViewModel>(asSingle: true).SkillTreeViewModel;
    private SkillDetailsViewModel Details => Tree.SkillDetailsViewModel;
    private IEnumerable<SkillViewModel> Nodes => Tree.Skills.SelectMany(tier => tier);
    private ICharacterProgressInfo Hero => charactersProvider.SelectedCharacter!;

    public override void Initialize()
    {
        charactersProvider.CharacterSelected += CharacterSelected;
        upgradeService.OnNextCharacterUnlocked += OnNextCharacterUnlocked;
    }

    public override void Dispose()
    {
        charactersProvider.CharacterSelected -= CharacterSelected;
        upgradeService.OnNextCharacterUnlocked -= OnNextCharacterUnlocked;
        _treeSubscriptions.DisposeAll();
    }

    protected override void OnEnable()
    {
        CharacterSelected(Hero);
        // These listeners have to stand before the first skill is selected below, as its Show must
        // reach RecalculateSize.
        Details.Hide.Subscribe(OnDetailsHidden).AddTo(_whileEnabled);
        Details.Show.Subscribe(Tree.RecalculateSize.Execute).AddTo(_whileEnabled);
        Details.TryUnlock.Subscribe(OnTryUnlockSkill).AddTo(_whileEnabled);
        Details.UnlockAnimationFinished.Subscribe(UpgradeCompleteAction).AddTo(_whileEnabled);

        // The configuration may hide all skills of a hero.
        if (Nodes.FirstOrDefault() is { } first) SelectSkill(first.View.Value!);
        inventoryService.GetCash().Subscribe(_ => CheckPrice()).AddTo(_whileEnabled);
    }

    protected override void OnDisable()
    {
        // Closing the screen in mid-animation abandons the purchase: nothing has been obtained
        // yet, and the input must not stay locked.
        EndPurchase();
        _whileEnabled.DisposeAll();
    }

    /// <summary>
    /// Whether the hero is owned enters into the state of his skills, so the tree is rebuilt.
    /// </summary>
    private void OnNextCharacterUnlocked(CharacterUpgradeResponse response) => CharacterSelected(Hero);

    private void CharacterSelected(ICharacterProgressInfo hero)
    {
        // The last tree's subscriptions go first, so that none of them works on the new nodes.
        _treeSubscriptions.DisposeAll();
        Details.Hide.Execute();
        // Emptied before the nodes are made: a level that is reported during their making finds no
        // nodes, and OnSkillLevel drops it. Otherwise it would work on nodes that are about to be
        // replaced.
        Tree.Skills = [];
        Tree.Skills = [.. skillService.GetSkillTiers(hero.Id).Select(tier => tier.ConvertAll(slot => CreateNode(slot, hero)))];
        CountObtainedSkills();
        Tree.UpdateSkillTree.Execute();
    }

    private SkillViewModel CreateNode(SkillSlot slot, ICharacterProgressInfo hero)
    {
        var skill = slot.Skill;
        var node = new SkillViewModel
        {
            ChildrenSkills = [.. skillService.GetChildSkills(hero.Id, skill.Id).Select(child => $"{child.Skill.Id}")],
        };
        node.SkillId.Value = $"{skill.Id}";
        Refresh(node, slot, hero);
        inventoryService.GetCash().Subscribe(_ => node.CanUpgradeSkill.Value = CanBuy(skill, hero)).AddTo(_treeSubscriptions);
        skill.Level.Subscribe(_ => OnSkillLevel(node, hero)).AddTo(_treeSubscriptions);
        node.Select.AddListener(SelectSkill);
        return node;
    }

    private void OnSkillLevel(SkillViewModel node, ICharacterProgressInfo hero)
    {
        if (Tree.Skills.Count == 0) return;
        // Children are refreshed as well, since GetSkillState asks whether their parents are
        // obtained.
        foreach (var changed in Nodes.Where(other => other == node || node.ChildrenSkills.Contains(other.SkillId.Value)))
            Refresh(changed, FindSlot(changed.SkillId.Value, hero), hero);
        CountObtainedSkills();
    }

    private void Refresh(SkillViewModel node, SkillSlot slot, ICharacterProgressInfo hero)
    {
        node.Level.Value = slot.Skill.Level.Value;
        node.IsObtained.Value = slot.Skill.IsObtained;
        node.IsUnlocked.Value = slot.IsUnlocked;
        node.IsMaxLevel.Value = slot.Skill.HasMaxLevel;
        node.CanUpgradeSkill.Value = CanBuy(slot.Skill, hero);
        previews.FillIcon(node.SkillIconViewModel, slot.Skill.Id, GetSkillState(slot, hero));
    }

    private void SelectSkill(SkillView node)
    {
        analytics.OpenSkillDetails(node.SkillId);
        foreach (var other in Nodes) other.IsSelected.Value = other == node.ViewModel;
        var slot = FindSlot(node.SkillId, Hero);
        var state = GetSkillState(slot, Hero);
        // Filled before CheckPrice, which takes the skill id from Details.
        previews.Fill(Details, slot.Skill.Id, state);

        // The unlock animation hides the button on its own, so an unchanged state has to reach the view as well.
        Details.SkillState.Value = SkillUpgradeState.MaxLevel;
        Details.SkillState.Value = state;
        if ((slot.Skill.LevelUpPrice as ResourcePrice)?.FindResource<Cash>() is { } cash) Details.Price.Value = cash.Amount;
        CheckPrice();
        // Set before Show, and so before the unlock button can be used: the view takes from it the
        // node to animate and the id to buy.
        Details.SkillView.Value = node;
        Details.Show.Execute();
        Tree.SelectSkillSlot.Execute(node.SkillId);
    }

    /// <summary>
    /// Runs on each selection and cash report, since either can change the answer.
    /// </summary>
    private void CheckPrice() =>
        Details.CanPay.Value = Details.SkillId.Value is not "" and var skill && skillService.CanObtain(Hero.Id, new(skill));

    /// <summary>
    /// Closing the panel changes the width of the content, hence the recalculation.
    /// </summary>
    private void OnDetailsHidden()
    {
        foreach (var node in Nodes) node.IsSelected.Value = false;
        Tree.RecalculateSize.Execute();
    }

    private void OnTryUnlockSkill(string skillId)
    {
        // A second click during the animation would otherwise start a second purchase.
        if (_isBuying) return;
        if (!skillService.CanObtain(Hero.Id, new(skillId)))
        {
            PopupProvider.Show<CashShopPopupViewModel>(null, asSingle: true);
            return;
        }

        _isBuying = true;
        inputLocker.Lock();
        Details.PlayUnlockAnimation.Execute();
    }

    private void UpgradeCompleteAction(string skillId)
    {
        // Comes first, so that the input is free again even if a later step throws.
        EndPurchase();
        var skill = FindSlot(skillId, Hero).Skill;
        // Read before Obtain, after which the skill may name the price of its next level.
        var price = (ResourcePrice)skill.LevelUpPrice;
        skillService.Obtain(Hero.Id, skill.Id);
        analytics.SkillPurchase(skillId, skillService.GetObtainedSkills(Hero.Id).Count);
        analytics.SpendResource(price, PurchaseReason);
        Details.SkillIconViewModel.SkillState.Value = SkillUpgradeState.MaxLevel;
    }

    private void EndPurchase()
    {
        _isBuying = false;
        inputLocker.Unlock();
    }

    private void CountObtainedSkills() => Tree.ObtainedSkillsCount.Value = Nodes.Count(node => node.IsObtained.Value);

    private SkillSlot FindSlot(string skillId, ICharacterProgressInfo hero) =>
        skillService.GetSkillsTree(hero.Id).First(slot => $"{slot.Skill.Id}" == skillId);

    /// <summary>
    /// For a hero who is not owned the service is not asked: the answer is false.
    /// </summary>
    private bool CanBuy(Skill skill, ICharacterProgressInfo hero) => hero.IsObtained && skillService.CanObtain(hero.Id, skill.Id);

    private SkillUpgradeState GetSkillState(SkillSlot slot, ICharacterProgressInfo hero)
    {
        if (slot.Skill is { IsObtained: true, HasMaxLevel: true }) return SkillUpgradeState.MaxLevel;
        // A skill that is unlocked and can level up still counts as Locked if the hero is not
        // owned, or if HasObtainedParentSkills says no.
        var isOpen = slot.IsUnlocked && slot.Skill.CanLevelUp() && hero.IsObtained;
        return isOpen && skillService.HasObtainedParentSkills(hero.Id, slot.Skill.Id)
            ? SkillUpgradeState.CanUpgrade
            : SkillUpgradeState.Locked;
    }
}
