using System.Reflection;
using Arena.Game.Skills.Graphs.Members;
using Arena.Game.Skills.Graphs.Nodes.Positions;

namespace Arena.Game.Skills.Graphs;

/// <summary>
/// A node keeps its settings, inputs and outputs in fields that hold a <see cref="SharedVariable"/>. Only those that its own class
/// declares are linked to the graph. Nodes are copied field by field, so run-time state must start as null or as a plain value.
/// </summary>
[NodeInfo(help: "Здесь будет описание ноды")]
public abstract class BaseSkillTaskNode : Node, ISkillTaskNode
{
    public const string InputPortName = "input";

    /// <summary>A sequence that ends at once.</summary>
    internal static readonly IEnumerator Nothing = Array.Empty<object>().GetEnumerator();

    public bool IsRunning { get; private set; }

    public bool IsInterrupted { get; private set; }

    public string Description => Class.Help;

    public virtual bool Instant => true;

    public virtual bool CanLaunch
    {
        get => true;
        set { }
    }

    public abstract ISkillTaskNode? Next { get; }

    public abstract ISkillTaskNode? Interrupted { get; }

    public SkillContext? Context => Graph as SkillContext;

    protected SkillContext Runner => Context ?? throw new InvalidOperationException($"{this} belongs to no skill graph.");

    protected IActiveSkill Launcher => Runner.Launcher;

    protected World World => Launcher.Owner!.World;

    public static bool IsSharedVariable(FieldInfo field) => field.FieldType.IsAssignableTo(typeof(SharedVariable));

    public virtual void InitVariables()
    {
        if (Context is not { } context) return;
        foreach (var field in SkillContextUtility.GetFields(this, shared: true))
            if (field.Get(this) is SharedVariable { IsShared: true } variable)
                variable.Link(context.GetVariable(variable.Name));
    }

    public abstract void CachePorts();

    public void Enter()
    {
        IsRunning = true;
        OnEnter();
    }

    public void Exit()
    {
        OnExit();
        IsRunning = IsInterrupted = false;
    }

    public void Interrupt()
    {
        if (IsRunning) IsInterrupted = true;
    }

    public virtual IEnumerator OnUpdate() => Nothing;

    public virtual void HandleAnimationEvent(string eventName)
    {
    }

    public void Abandon()
    {
        OnAbandon();
        IsRunning = IsInterrupted = false;
    }

    /// <summary>Ports carry control flow; data flows through variables.</summary>
    public override object GetValue(NodePort port) => 0;

    /// <summary>The node behind the first connection of a port, through folders. Null when it can't launch.</summary>
    public ISkillTaskNode? GetOutputNode(string portName)
    {
        if (GetOutputPort(portName)?.Connection is not { } other) return (Folder as FolderNode)?.GetNodeOutsideFolder(this, portName);
        if (other.Node is FolderNode folder) return folder.GetNodeInsideFolder(other.FieldName);
        return other.Node is ISkillTaskNode { CanLaunch: true } node ? node : null;
    }

    /// <summary>The condition behind a data port, through folders. It is only asked, so it needn't be able to launch.</summary>
    public ConditionTaskNode? GetConditionalOutputNode(string portName) =>
        GetOutputPort(portName)?.Connection?.Node as ConditionTaskNode ?? GetOutputNode(portName) as ConditionTaskNode;

    public void InitializeVariable<T>(ref T? variable, string name) where T : SharedVariable => variable = (T?)Context?.GetVariable(name);

    protected virtual void OnEnter()
    {
    }

    protected virtual void OnExit()
    {
    }

    /// <summary>Lets go of what would otherwise last for ever.</summary>
    protected virtual void OnAbandon()
    {
    }

    /// <summary>The provider behind a data port that the node can't do without.</summary>
    protected T Provider<T>(string portName) where T : class =>
        GetOutputNode(portName) as T
            ?? throw new InvalidOperationException($"The port '{portName}' of {this} leads to no {typeof(T).Name}.");

    protected Vector3 PositionAt(string portName) => Provider<IPositionProvider>(portName).Position;

    protected override void Init()
    {
        foreach (var field in TypeMembers.Of(GetType()).AllVariables) field.TrySet(this, (field.Get(this) as SharedVariable)?.DeepClone());
    }
}
