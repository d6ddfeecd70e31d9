namespace Arena.Game.Skills.Graphs;

/// <summary>The base of all actions.</summary>
[InputPort(InputPortName)]
public abstract class TwoSideSkillNode : OutputSkillTaskNode;
